/*
 * Lays out a page inside OneLanguage set to "en": a header, an optional strip that stays put, and
 * a scrolling body. The caller's nodes are rendered within that wrapper too.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { COLUMN } from "@/components/ui/column";
import { OneLanguage } from "@/components/ui/one-language";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";

type Props = {
  title: string;
  /**
   * The promise may resolve to anything, so a query's refetch result needs no conversion.
   */
  onRefresh?: () => Promise<unknown>;
  /** Stays above what scrolls. */
  above?: ReactNode;
  children: ReactNode;
};

/** A page that speaks English to everybody. */
export const EnglishScreen = ({ title, onRefresh, above, children }: Props) => (
  <OneLanguage speaks="en">
    <ScreenContainer>
      <ScreenHeader title={title} lines={2} />
      {above && <View style={{ ...COLUMN, paddingHorizontal: 20, paddingBottom: 8 }}>{above}</View>}
      <ScreenScroll onRefresh={onRefresh}>{children}</ScreenScroll>
    </ScreenContainer>
  </OneLanguage>
);
