import { useRef, useState } from "react";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import type { ChildModeParameters } from "./parameters";
import { numberOf } from "./parameters";

export type ChatEntry = { role: "user" | "assistant"; content: string };

/** Runs a step unless one is running under the same flag, which a second tap finds before the next drawing. */
export async function runExclusive(flag: { current: boolean }, step: () => Promise<void>) {
  if (flag.current) return;
  flag.current = true;
  await step().finally(() => {
    flag.current = false;
  });
}

type Create = (input: { childAccountId: number }) => Promise<{ id?: number } | undefined>;

/** The conversation that goes on, or a new one; null when there is none to be had. */
export async function resolveConversationId(
  held: number | null,
  childAccountId: number,
  create: Create,
): Promise<number | null> {
  if (held) return held;
  const made = await create({ childAccountId }).catch(() => undefined);
  return made?.id ?? null;
}

/** A child's questions to the AI in this visit, and its answers. */
export function useChildAiChat({ accountId, ageGroup, gender }: ChildModeParameters) {
  const { tx } = useTexts();
  const create = trpc.childAiChat.createConversation.useMutation();
  const ask = trpc.childAiChat.sendMessage.useMutation();
  const [messages, setMessages] = useState<ChatEntry[]>([]);
  const [waiting, setWaiting] = useState(false);
  const conversationId = useRef<number | null>(null);
  const sending = useRef(false);
  const childAccountId = numberOf(accountId);

  const add = (entry: ChatEntry) => setMessages((all) => [...all, entry]);
  const failure = tx(
    "Sorry, er ging iets mis. Probeer opnieuw.",
    "Sorry, er ging iets mis. Probeer opnieuw.",
    "عذراً، حدث خطأ. حاول مرة أخرى.",
  );

  async function answer(message: string) {
    const reply = await ask
      .mutateAsync({
        childAccountId,
        message,
        conversationId: conversationId.current ?? 0,
        childAge: Number.parseInt(ageGroup, 10) || 0,
        childGender: gender === "female" ? "meisje" : "jongen",
      })
      .catch(() => null);
    add({ role: "assistant", content: reply?.response || failure });
    setWaiting(false);
  }

  /** Takes the question at once; its answer comes as the next message. */
  const send = (message: string) => {
    if (waiting) return;
    runExclusive(sending, async () => {
      add({ role: "user", content: message });
      setWaiting(true);
      conversationId.current = await resolveConversationId(conversationId.current, childAccountId, create.mutateAsync);
      answer(message);
    });
  };

  return { messages, waiting, send };
}
