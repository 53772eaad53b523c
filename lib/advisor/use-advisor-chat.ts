import { useRef, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";
import type { ActionPlan } from "@/lib/app-state/types";
import { useAuth } from "@/lib/auth/auth-provider";
import { findEnvironment } from "@/lib/children/environment";
import { useTexts } from "@/lib/i18n/use-texts";
import { addSavedPlan, asKept } from "@/lib/plans/saved-plans";
import { isStillSignedIn } from "@/lib/session/session-store";
import { showAlert } from "@/platform/alert";
import { detectActionPlan, planOf } from "./action-plan";
import { askAdvisor, type Reply } from "./ask";
import {
  type AdvisorAttachment,
  type AdvisorHistoryEntry,
  type AdvisorMessage,
  type ChatSubject,
  type ConsultationType,
  getChildAge,
} from "./conversation";
import { isSameTalk } from "./device-copies";
import { keepConversation, readTalk, saveConversation, type Talk } from "./talks";

export type Stage = "select" | "age_input" | "ready";

type Chat = {
  stage: Stage;
  subject: ChatSubject | null;
  consultationType: ConsultationType;
  messages: AdvisorMessage[];
  /** An answer is on its way. */
  sending: boolean;
};

const NEW_CHAT: Chat = { stage: "select", subject: null, consultationType: "child", messages: [], sending: false };

/** The talk on screen. Whoever waits for something on its behalf asks afterwards whether it is still this very one. */
type OpenTalk = {
  /** The server's name for it. */
  id?: string;
  saved?: Talk;
  isWaiting?: boolean;
  /** An earlier talk is on its way to take its place. */
  isResuming?: boolean;
};

/** The open talk with the advisor: whom it is about, what was said, and the ways into it and out of it. */
export function useAdvisorChat() {
  const { state, saveActionPlan } = useAppState();
  const { user } = useAuth();
  const { tx, language } = useTexts();
  const accountId = user?.id ?? 0;
  const [chat, setChat] = useState(NEW_CHAT);
  const open = useRef<OpenTalk>({});
  const hasWarned = useRef(false);

  const change = (changes: Partial<Chat>) => setChat((now) => ({ ...now, ...changes }));

  /** An answer that is still on its way belongs to the talk that is left, and is dropped. */
  function abandonInFlightReply(next: OpenTalk = {}) {
    open.current = next;
    change({ sending: false });
    return next;
  }

  function startNewChat() {
    abandonInFlightReply();
    setChat(NEW_CHAT);
  }

  async function sendAdvisorMessage(text: string, attachments: AdvisorAttachment[]) {
    const talk = open.current;
    const words = text.trim();
    if (talk.isWaiting || (!words && attachments.length === 0)) return;
    talk.isWaiting = true;

    const question = {
      ...newMessage("user", words || tx(...WHAT_IS_THIS)),
      ...(attachments.length > 0 && { attachments: attachments.map(({ dataUrl: _, ...rest }) => rest) }),
    };
    const asked = [...chat.messages, question];
    change({ messages: asked, sending: true });

    const { subject, consultationType } = chat;
    const saved = talk.saved ?? { copyId: `local_${Date.now()}` };
    talk.saved = saved;
    keepConversation(accountId, saved, { messages: asked, subject, consultationType, language });
    const reply = await askAdvisor({
      text: question.content,
      attachments,
      conversationId: talk.id,
      subject,
      consultationType,
      language,
      environment: findEnvironment(state.environments, subject?.id),
      parentGender: state.parentProfile.gender,
    });
    // The answer to a talk that was closed is kept, but not for whoever has signed in since.
    if (open.current !== talk || !(await isStillSignedIn(user?.id))) return;

    const hasActionPlan = reply.answered && detectActionPlan(reply.content);
    if (hasActionPlan) await keepPlan({ ...planOf(reply.content, subject, language), autoSaved: true });
    if (open.current !== talk) return;

    const answer = { ...newMessage("assistant", reply.content), ...(reply.answered && { hasActionPlan }) };
    const messages = [...asked, answer];
    name(talk, reply);
    talk.isWaiting = false;
    change({ messages, sending: false });
    save(talk, messages);
  }

  async function keepPlan(plan: ActionPlan) {
    try {
      await addSavedPlan(accountId, plan);
      saveActionPlan(plan).catch(() => {});
    } catch (error) {
      console.error("Auto-save action plan error:", error);
    }
  }

  async function save({ saved }: OpenTalk, messages: AdvisorMessage[]) {
    if (!saved) return;
    const { subject, consultationType } = chat;
    const { refused } = await saveConversation(accountId, saved, { messages, subject, consultationType, language });
    if (!refused || hasWarned.current) return;
    hasWarned.current = true;
    showAlert(tx("Not saved to server", "Not saved to server", "لم تُحفظ في الخادم"), tx(...ONLY_HERE));
  }

  /** Shows an earlier talk, unless the user has gone elsewhere by the time it is found. Says whether it does. */
  async function resumeConversation(entry: AdvisorHistoryEntry): Promise<boolean> {
    // Until it is found, what is on screen stays what it was.
    const talk = abandonInFlightReply({ ...open.current, isWaiting: false, isResuming: true });
    const found = await readTalk(accountId, entry).catch((error) => {
      console.error("Error resuming conversation:", error);
      return null;
    });
    talk.isResuming = false;
    if (!found || open.current !== talk) return false;

    const { childId, childName, childAge = "", consultationType = "child", messages = [] } = found;
    const child = findChild(state.children, childId);
    const copyId = found.id ?? entry.id;
    talk.id = found.conversationId ?? copyId;
    talk.saved = { copyId, conversationId: talk.id, dbId: entry.dbId };
    setChat({
      stage: "ready",
      subject:
        childId && childName
          ? { id: child?.id ?? childId, name: child?.name ?? childName, age: child ? getChildAge(child) : childAge }
          : null,
      consultationType,
      // Ticks hang on a message's id, and some talks were saved without any.
      messages: messages.map((message, place) => ({ ...message, id: message.id ?? `${entry.id}_${place}` })),
      sending: false,
    });
    return true;
  }

  async function saveActionPlanToWeekly(reply: string) {
    const { subject } = chat;
    const answer = { ...planOf(reply, subject, language), childAge: subject?.age };
    const childId = subject?.id.startsWith("other_") ? undefined : subject?.id;
    try {
      const plan = await asKept(answer);
      await addSavedPlan(accountId, plan, childId);
      saveActionPlan(plan).catch(() => {});
    } catch (error) {
      console.error("Error saving action plan:", error);
      return;
    }
    showAlert(tx("Opgeslagen", "Saved", "تم الحفظ"), tx(...PLAN_SAVED));
  }

  return {
    ...chat,
    startNewChat,
    choose: (subject: ChatSubject, consultationType: ConsultationType) =>
      change({ subject, consultationType, stage: "ready" }),
    describeOther: () => change({ stage: "age_input" }),
    backToChoice: () => change({ stage: "select", subject: null, consultationType: "child" }),
    changeSubject() {
      abandonInFlightReply();
      change({ messages: [], stage: "select", subject: null });
    },
    sendAdvisorMessage,
    resumeConversation,
    /** For who goes back from the list before the chosen talk is there. */
    stopResuming() {
      if (open.current.isResuming) abandonInFlightReply({ ...open.current, isResuming: false });
    },
    saveActionPlanToWeekly,
    /** A talk that is deleted must not be saved again by its next answer. */
    closeIfAmong(entries: AdvisorHistoryEntry[]) {
      const { saved } = open.current;
      const isOpen = (entry: AdvisorHistoryEntry) => saved && isSameTalk(entry, { id: saved.copyId, dbId: saved.dbId });
      if (entries.some(isOpen)) startNewChat();
    },
  };
}

export type AdvisorChat = ReturnType<typeof useAdvisorChat>;

const newMessage = <Role extends AdvisorMessage["role"]>(role: Role, content: string) => ({
  id: `msg_${Date.now()}_${role === "user" ? "user" : "ai"}`,
  role,
  content,
  createdAt: new Date().toISOString(),
});

/** A talk keeps the name under which it was first saved. One whose question never arrived has none with the server. */
function name(talk: OpenTalk, { answered, conversationId }: Reply) {
  talk.id ??= conversationId;
  if (talk.saved) talk.saved.conversationId ??= talk.id;
  if (answered) talk.id ??= talk.saved?.copyId;
}

const WHAT_IS_THIS = [
  "Wat zie je in deze bijlage?",
  "What do you see in this attachment?",
  "ما الذي تراه في هذا المرفق؟",
] as const;

const ONLY_HERE = [
  "Dit gesprek staat alleen op deze telefoon. Log uit en weer in zodat het wordt opgeslagen.",
  "This consultation is saved on this phone only. Sign out and back in so it is stored.",
  "هذه الاستشارة محفوظةٌ على هذا الهاتف فقط. سجّل الخروج ثمّ الدخول مرّةً أخرى ليُحفظ ما تكتبه.",
] as const;

const PLAN_SAVED = [
  "Plan opgeslagen in je weekprogramma. Je wordt dagelijks herinnerd. Vind de stappen in het tabblad Wekelijks en kindsectie.",
  "Plan saved to your weekly program. You'll be reminded daily. Find the steps in the Weekly tab and child section.",
  "تم إدراج الخطة في برنامجك الأسبوعي وسيتم تذكيرك يومياً بالإجراءات. ستجد الخطوات في تبويب الأسبوعي وفي قسم الطفل.",
] as const;
