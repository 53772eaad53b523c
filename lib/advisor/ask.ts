import type { ChildEnvironment } from "@/lib/app-state/types";
import { type Language, tx } from "@/lib/i18n/tx";
import { callProcedure } from "@/lib/server/call-procedure";
import { accessDeniedMessage } from "@/lib/server/requests";
import type { AdvisorAttachment, ChatSubject, ConsultationType } from "./conversation";

export type Question = {
  text: string;
  attachments: AdvisorAttachment[];
  /** The talk that it goes on with; absent for a new one. */
  conversationId?: string;
  subject: ChatSubject | null;
  consultationType: ConsultationType;
  language: Language;
  environment?: ChildEnvironment;
  parentGender: string;
};

export type Reply = {
  content: string;
  /** The server's name for a talk that began with this answer. */
  conversationId?: string;
  /** False when the question didn't reach the server. */
  answered: boolean;
};

/** Has the server's advisor answer. Never fails: without an answer the reply says so. */
export async function askAdvisor(question: Question): Promise<Reply> {
  const { conversationId, subject, consultationType, language, environment, parentGender } = question;
  const images = question.attachments.flatMap(({ dataUrl }) => dataUrl ?? []);
  const message = withFileNames(question.text, question.attachments);
  const about = {
    childName: subject?.name,
    childAge: subject?.age,
    language,
    consultationType,
    parentContext: (environment && parentContextOf(environment, language)) || undefined,
    parentGender: parentGender === "man" || parentGender === "vrouw" ? parentGender : undefined,
    images: images.length > 0 ? images : undefined,
  } as const;

  try {
    const answer = conversationId
      ? await callProcedure("aiChat.sendMessage", { ...about, conversationId, message })
      : await callProcedure("aiChat.startConversation", {
          ...about,
          childId: subject?.id,
          type: "freeform",
          initialMessage: message,
        });
    const { response, conversationId: started }: { response?: string; conversationId?: string } = answer.output ?? {};
    const refusal = answer.ok ? null : accessDeniedMessage(answer.status, language);
    return { content: response || refusal || getOfflineResponse(language), conversationId: started, answered: true };
  } catch (error) {
    console.error("Error asking the advisor:", error);
    return { content: getOfflineResponse(language), answered: false };
  }
}

/** A document stays on the phone, and so does a picture that couldn't be read: the server learns their names. */
function withFileNames(text: string, attachments: AdvisorAttachment[]): string {
  const names = attachments
    .filter(({ dataUrl }) => !dataUrl)
    .map(({ type, name }) => (type === "image" ? `[صورة مرفقة: ${name}]` : `[ملف مرفق: ${name}]`));
  return names.length > 0 ? `${text}\n\n${names.join("\n")}` : text;
}

/** What the parent told about the child's surroundings, a line an answer; empty when that is nothing. */
export function parentContextOf({ childId: _, ...answers }: ChildEnvironment, language: Language): string {
  const lines = Object.entries(answers).filter(([, answer]) => answer);
  if (lines.length === 0) return "";
  const title = tx(language, "Omgevingsanalyse Kind", "Child Environment Analysis", "تحليل بيئة الطفل");
  return [`=== ${title} ===`, ...lines.map(([name, answer]) => `- ${name}: ${answer}`)].join("\n");
}

export const getOfflineResponse = (language: Language): string =>
  tx(
    language,
    "Sorry, ik kan momenteel geen verbinding maken met de server. Controleer je internetverbinding en probeer het opnieuw.\n\nOnthoud in de tussentijd dat de basis van alle opvoeding de juiste aqiedah en het goede voorbeeld is. Begin met het verbeteren van je band met Allaah en kijk dan naar de situatie van je kind.",
    "Sorry, I cannot connect to the server right now. Please check your internet connection and try again.\n\nIn the meantime, remember that the foundation of all upbringing is correct aqeedah and good example. Start by improving your connection with Allaah, then look at your child's situation.",
    "عذراً، لا يمكنني الاتصال بالخادم حالياً. يرجى التحقق من اتصالك بالإنترنت والمحاولة مرة أخرى.\n\nفي هذه الأثناء، تذكر أن أساس كل تربية هو العقيدة الصحيحة والقدوة الحسنة. ابدأ بتحسين صلتك بالله ثم انظر في حال طفلك.",
  );
