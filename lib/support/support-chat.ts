/*
 * Holds a support conversation in component state and has the server answer it. Each question is
 * shown at once, then goes out with everything said before it, and the answer, or a built-in text
 * in its place, is appended. The server's replies keep their signature, which goes back with them
 * in later requests; built-in texts have none. A failed request ends as a message in the
 * conversation, not as an error for the caller.
 */
import { useState } from "react";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { publicFetch } from "@/lib/server/requests";
import { isRecord } from "@/lib/store/records";

export type SupportChatMessage = {
  role: "user" | "assistant";
  content: string;
  /** By which the server knows its own answers again. */
  signature?: string;
};

const GREETING: Texts = [
  "Assalaamu 'alaykum! Ik ben de technische hulp van Veltari. Stel gerust uw vraag over het gebruik van de app (meldingen, inloggen, gebedstijden, een kind toevoegen…). Vinden we samen geen oplossing, dan bereikt u het team direct via WhatsApp.",
  "Assalaamu 'alaykum! I am Veltari's technical support assistant. Feel free to ask anything about using the app (notifications, signing in, prayer times, adding a child…). If we don't find a solution, you can reach the support team directly on WhatsApp.",
  "السلام عليكم! أنا مساعد الدعم التقني في فيلتاري. اسأل ما تشاء عن استخدام التطبيق (الإشعارات، تسجيل الدخول، مواقيت الصلاة، إضافة طفل…). وإن لم نجد حلًا فيمكنك التواصل مباشرة مع فريق الدعم عبر واتساب.",
];
/**
 * For a JSON answer that holds no usable reply, whereas the next text is for a request that failed
 * or an answer that isn't JSON.
 */
const NO_REPLY: Texts = [
  "Geen antwoord nu. Bereik het team via WhatsApp.",
  "No reply right now. You can reach the team on WhatsApp.",
  "تعذّر الردّ الآن. يمكنك التواصل مع الفريق عبر واتساب.",
];
const NO_CONNECTION: Texts = [
  "Verbinding mislukt. Controleer internet of gebruik WhatsApp.",
  "Connection failed. Check the internet or use WhatsApp.",
  "تعذّر الاتصال. تحقّق من الإنترنت أو تواصل عبر واتساب.",
];

/** A conversation about the app itself, for everyone: the request never says who asks. */
export function useSupportChat() {
  const { tx, language } = useTexts();
  // The initial function runs once, so the greeting stays in the language of the first render,
  // also when the user changes it later.
  const [messages, setMessages] = useState<SupportChatMessage[]>(() => [
    { role: "assistant", content: tx(...GREETING) },
  ]);
  const [waiting, setWaiting] = useState(false);
  // Goes to true when the server asks for it or a request fails, and never back while the
  // component lives. An empty reply alone doesn't set it.
  const [needsHuman, setNeedsHuman] = useState(false);

  async function send(content: string) {
    // Once `waiting` has been rendered as true, a further question is dropped and not queued.
    if (waiting) return;
    const asked: SupportChatMessage[] = [...messages, { role: "user", content }];
    setMessages(asked);
    setWaiting(true);
    // The greeting was never part of the conversation.
    const answer = await ask(language, asked.slice(1)).catch(() => null);
    // An empty reply counts as none. With an answer of `{}` the user reads NO_REPLY; with null,
    // after a failure, NO_CONNECTION.
    const words = answer?.reply;
    const reply: SupportChatMessage = words
      ? { role: "assistant", content: words, signature: answer.signature }
      : { role: "assistant", content: tx(...(answer ? NO_REPLY : NO_CONNECTION)) };
    setMessages([...asked, reply]);
    if (!answer || answer.escalate) setNeedsHuman(true);
    setWaiting(false);
  }

  return { messages, waiting, needsHuman, send };
}

async function ask(language: string, messages: SupportChatMessage[]) {
  const response = await publicFetch("/api/support/chat", {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ language, messages }),
  });
  // A body that isn't JSON rejects here, which `send` catches as a failed connection. JSON of
  // another shape doesn't fail: each field is checked by itself and falls back to an empty reply,
  // no signature or no escalation.
  const answer: unknown = await response.json();
  const { reply, signature, escalate } = isRecord(answer) ? answer : {};
  return {
    reply: typeof reply === "string" ? reply : "",
    signature: typeof signature === "string" ? signature : undefined,
    escalate: escalate === true,
  };
}
