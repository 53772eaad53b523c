import { useQueryClient } from "@tanstack/react-query";
import type { ReactElement, ReactNode } from "react";
import { useBusy } from "@/lib/async/use-jobs";
import { isOnline } from "@/lib/server/offline-cache";
import { Card } from "./card";
import { ErrorBoundary } from "./error-boundary";
import { FailedNotice, LoadingNotice } from "./notices";

type Props = {
  children: ReactNode;
  /** What else stands there with the card, where a whole screen fails. */
  within?: (card: ReactElement) => ReactNode;
};

/** Where a part can't be drawn, such as with an incomplete answer, a card says so, and all around it stays. */
export function ErrorFrame({ children, within }: Props) {
  const fallback = (_error: Error | null, retry: () => void) => {
    const card = <FailedPart onRetry={retry} />;
    return within ? within(card) : card;
  };
  return <ErrorBoundary fallback={fallback}>{children}</ErrorBoundary>;
}

function FailedPart({ onRetry }: { onRetry: () => void }) {
  const queryClient = useQueryClient();
  const { busy, run } = useBusy();

  async function askAnew() {
    // Without a connection nothing better comes, and other screens need what is kept.
    if (await isOnline()) {
      // What the part itself had asked is in nobody's use now; the rest was asked by the screen around it.
      queryClient.removeQueries({ type: "inactive" });
      await queryClient.refetchQueries({ type: "active" });
    }
    onRetry();
  }

  return <Card>{busy ? <LoadingNotice /> : <FailedNotice onRetry={() => run(askAnew)} />}</Card>;
}
