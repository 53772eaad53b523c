import { type ReactNode, useState } from "react";
import { useBusy } from "@/lib/async/use-jobs";
import { FailedNotice, LoadingNotice } from "./notices";

/** What was asked of our server, such as `trpc.newsletter.list.useQuery()`. */
export type Asked<T = unknown> = {
  data?: T;
  isLoading: boolean;
  isError: boolean;
  error?: { data?: { code?: string } | null } | null;
  /** When it last failed; 0 if never. */
  errorUpdatedAt?: number;
  refetch: () => Promise<unknown>;
};

type Props<T> = {
  of: Asked<T>;
  /** Where the server has nothing. */
  empty?: ReactNode;
  children: (answer: NonNullable<T>) => ReactNode;
};

/** Draws with the server's answer, or says that it is on its way, couldn't come or holds nothing. */
export const WithAnswer = <T,>({ of, empty, children }: Props<T>) =>
  hasNothing(of) ? <NoAnswer of={of} empty={empty} /> : children(of.data as NonNullable<T>);

type NoAnswerProps = {
  of: Asked | Asked[];
  empty?: ReactNode;
  /** Says more than that it couldn't be loaded. */
  failure?: string;
};

/**
 * Stands where an answer shows nothing. Of several it says once what is the matter, and nothing when all have come:
 * which of them are empty, the screen says itself.
 */
export function NoAnswer({ of, empty = null, failure }: NoAnswerProps) {
  const all = [of].flat();
  const missing = Array.isArray(of) ? of.filter(({ data }) => data === undefined) : all.filter(hasNothing);
  const isLoading = missing.some((asked) => asked.isLoading);
  const hasFailed = missing.some(isUnknown);
  // What asks again by itself would blink at each attempt. What has taken its place has had no such failure.
  const lastFailure = Math.max(0, ...missing.map(({ errorUpdatedAt = 0 }) => errorUpdatedAt));
  const [shownFailure, setShownFailure] = useState(0);
  if (hasFailed && shownFailure !== lastFailure) setShownFailure(lastFailure);
  const isRepeated = isLoading && lastFailure > 0 && lastFailure === shownFailure;
  const { busy, run } = useBusy();
  // What couldn't be read may have been asked with what another answer left out.
  const retry = () => run(async () => void (await Promise.all(all.map(({ refetch }) => refetch()))));

  if (busy) return <LoadingNotice />;
  if (hasFailed || isRepeated) return <FailedNotice title={failure} onRetry={retry} />;
  return isLoading ? <LoadingNotice /> : empty;
}

/** Whether asking has failed. When the server answers that there is no such thing, that is an empty answer. */
const isUnknown = ({ isError, error }: Asked) => isError && error?.data?.code !== "NOT_FOUND";

const hasNothing = ({ data }: Asked) => data === undefined || data === null || (Array.isArray(data) && !data.length);
