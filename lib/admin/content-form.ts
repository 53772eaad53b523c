import type { inferRouterInputs, inferRouterOutputs } from "@trpc/server";
import type { AppRouter } from "@/server/router";
import { onlyFilled } from "./only-filled";

export type ContentItem = inferRouterOutputs<AppRouter>["content"]["get"];
type ContentInput = inferRouterInputs<AppRouter>["content"]["create"];

const TEXTS = [
  "titleNl",
  "titleEn",
  "titleAr",
  "contentNl",
  "contentEn",
  "contentAr",
  "source",
  "sourceEn",
  "sourceAr",
] as const;

type ContentText = (typeof TEXTS)[number];

/** What the full page edits: everything there is to an item. */
export type ContentForm = {
  type: NonNullable<ContentItem["type"]>;
  category: string;
  ageRange: NonNullable<ContentItem["ageRange"]>;
  published: boolean;
} & Record<ContentText, string>;

/** Without an item, the form of a new one. */
export const contentFormOf = (item?: Partial<ContentItem>): ContentForm => ({
  type: item?.type || "article",
  category: item?.category || "general",
  ageRange: item?.ageRange || "all",
  published: item?.published ?? true,
  ...(Object.fromEntries(TEXTS.map((name) => [name, item?.[name] ?? ""])) as Record<ContentText, string>),
});

/** A new item. A correction goes out as it stands: the server keeps what that leaves out. */
export const contentInputOf = (form: ContentForm): ContentInput => onlyFilled(form);

/** What the list edits on the spot: no ages and no sources, and the Dutch texts only travel along. */
export type ContentCopy = {
  type: NonNullable<ContentItem["type"]>;
  category: string;
  titleAr: string;
  titleEn: string;
  titleNl: string;
  contentAr: string;
  contentEn: string;
  contentNl: string;
  published: boolean;
};

export const copyOf = (item?: ContentItem): ContentCopy => ({
  type: item?.type || "article",
  category: item?.category ?? "",
  titleAr: item?.titleAr ?? "",
  titleEn: item?.titleEn ?? "",
  titleNl: item?.titleNl ?? "",
  contentAr: item?.contentAr ?? "",
  contentEn: item?.contentEn ?? "",
  contentNl: item?.contentNl ?? "",
  published: Boolean(item?.published),
});

/** A new one, which needs no theme. */
export const copyInputOf = ({ category, ...fields }: ContentCopy): ContentInput => ({
  ...fields,
  ...(category && { category }),
});

export const hasTitle = ({ titleAr, titleEn, titleNl }: ContentCopy) =>
  [titleAr, titleEn, titleNl].some((title) => title.trim() !== "");
