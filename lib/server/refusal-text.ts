import { TRPCClientError } from "@trpc/client";

/** What the server said to the user when it refused a call; null without an answer, and for a machine code. */
export function refusalText(error: unknown): string | null {
  const hasAnswered = error instanceof TRPCClientError && error.data;
  return hasAnswered && error.message.includes(" ") ? error.message : null;
}
