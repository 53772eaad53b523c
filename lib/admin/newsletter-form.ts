import type { inferRouterInputs } from "@trpc/server";
import { elementsOf, type Newsletter, type NewsletterElement } from "@/lib/newsletter/newsletter";
import type { AppRouter } from "@/server/router";
import { onlyFilled } from "./only-filled";

type LetterInput = inferRouterInputs<AppRouter>["newsletter"]["create"];

export type NewsletterForm = {
  audience: Newsletter["audience"];
  titleNl: string;
  titleEn: string;
  titleAr: string;
  contentNl: string;
  contentEn: string;
  contentAr: string;
  interactiveElements: NewsletterElement[];
};

/** Without a newsletter, the form of a new one. */
export const newsletterFormOf = (letter?: Newsletter): NewsletterForm => ({
  audience: letter?.audience ?? "all",
  titleNl: letter?.titleNl ?? "",
  titleEn: letter?.titleEn ?? "",
  titleAr: letter?.titleAr ?? "",
  contentNl: letter?.contentNl ?? "",
  contentEn: letter?.contentEn ?? "",
  contentAr: letter?.contentAr ?? "",
  interactiveElements: letter ? elementsOf(letter) : [],
});

/** A new one. A correction goes out as it stands: the server keeps what that leaves out. */
export const newsletterInputOf = (form: NewsletterForm): LetterInput => onlyFilled(form);

export const EMPTY_ELEMENTS: Record<NewsletterElement["type"], NewsletterElement> = {
  poll: { type: "poll", question: "", options: ["", ""] },
  // The first option is the right answer.
  quiz: { type: "quiz", question: "", options: ["", "", ""], correctIndex: 0 },
  reflection: { type: "reflection", prompt: "" },
};

/** A later version may know more kinds of them, with other fields. */
type AnyElement = { question?: string; prompt?: string; options?: string[] };

export const questionOf = (element: AnyElement): string => element.question || element.prompt || "";
export const optionsOf = ({ options }: AnyElement): string[] => (Array.isArray(options) ? options : []);

export const withQuestion = (element: NewsletterElement, text: string): NewsletterElement =>
  element.type === "reflection" ? { ...element, prompt: text } : { ...element, question: text };

export const withOption = (element: NewsletterElement, place: number, text: string) =>
  ({
    ...element,
    options: optionsOf(element).map((option, at) => (at === place ? text : option)),
  }) as NewsletterElement;
