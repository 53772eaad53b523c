import type { ReactNode } from "react";
import { type LargeContent, useLargeContent } from "@/lib/store/large-content";
import { FailedNotice, LoadingNotice } from "./notices";

type Props<T> = { content: LargeContent<T>; children: (value: T) => ReactNode };

/** Draws with large content as soon as it is there, and says so while it isn't. */
export function WithContent<T>({ content, children }: Props<T>) {
  const { value, failed, retry } = useLargeContent(content);
  if (value !== undefined) return children(value);
  return failed ? <FailedNotice onRetry={retry} /> : <LoadingNotice />;
}
