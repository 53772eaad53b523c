import { useMutation } from "@tanstack/react-query";
import type { inferRouterInputs } from "@trpc/server";
import type { Child } from "@/lib/app-state/types";
import { trpc } from "@/lib/server/trpc";
import type { AppRouter } from "@/server/router";
import type { CoParent } from "./types";

/** How a child's week went, or a summary of what is known of the child. */
export type ChildNews = inferRouterInputs<AppRouter>["links"]["shareWeeklyProgress"];

const MOST_CHARACTERS = 2000;

/** A text as the messages that it takes, parted between lines where that is possible. */
export function piecesOf(text: string): string[] {
  const rest = text.trim();
  if (rest.length <= MOST_CHARACTERS) return rest ? [rest] : [];
  const lastLine = rest.lastIndexOf("\n", MOST_CHARACTERS);
  // The first half of an emoji is no character.
  const isHalf = /[\uD800-\uDBFF]/.test(rest[MOST_CHARACTERS - 1]);
  const end = lastLine > 0 ? lastLine : MOST_CHARACTERS - (isHalf ? 1 : 0);
  return [rest.slice(0, end).trim(), ...piecesOf(rest.slice(end))];
}

/** A former spouse, or who was linked over another child, has no part in this one unless that is known. */
const isSpouse = ({ relationship = "partner", wasDivorced }: CoParent) => relationship === "partner" && !wasDivorced;

/** With whom a child is shared: the only spouse, else the parent whom it names, or whoever is known to raise it too. */
export const otherParentOf = ({ id, name }: Child, named: Child["motherId"], coParents: CoParent[]) =>
  coParents.length === 1 && isSpouse(coParents[0])
    ? coParents[0]
    : coParents.find((other) =>
        // Another wife may have a child of the same name.
        named ? other.id === named : other.sharedChildren?.some((child) => child.id === id || child.name === name),
      );

/** Tells one of the parents about a child, and none of the others. `text` says it in words. */
export function useTellParent() {
  const { client } = trpc.useUtils();
  const { mutateAsync: share } = useMutation({
    // It names nobody. When its answer gets lost, it is looked for in the chat with this parent.
    mutationFn: ({ recipientId, news }: { recipientId: number; news: ChildNews }) =>
      client.links.shareWeeklyProgress.mutate(news, { context: { recipientId } }),
  });
  const { mutateAsync: write } = trpc.links.sendDirectMessage.useMutation();

  return async (parent: CoParent, coParents: CoParent[], news: ChildNews, text: string) => {
    // The service finds the other parent itself. Of several it may take another one than the user means.
    if (coParents.length === 1) return share({ recipientId: parent.id, news });
    const childId = parent.sharedChildren?.find(({ name }) => name === news.childName)?.id;
    for (const content of piecesOf(text)) await write({ recipientId: parent.id, content, childId });
  };
}
