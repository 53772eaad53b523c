/*
 * Draws the fetched screen as soon as useLargeContent hands over its component. Until then a
 * centred notice takes its place: loading, or after a failure one that is given retry to fetch the
 * same code again.
 */
import type { ComponentType } from "react";
import { FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { type LargeContent, useLargeContent } from "@/lib/store/large-content";

/** A screen whose code is fetched when it is first drawn. */
export function ScreenOnDemand({ code }: { code: LargeContent<ComponentType> }) {
  const { value: Screen, failed, retry } = useLargeContent(code);
  if (Screen) return <Screen />;
  return (
    <ScreenContainer>
      <ScreenScroll centered>{failed ? <FailedNotice onRetry={retry} /> : <LoadingNotice />}</ScreenScroll>
    </ScreenContainer>
  );
}
