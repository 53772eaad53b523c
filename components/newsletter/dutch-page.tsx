import type { ReactNode } from "react";
import { OneLanguage } from "@/components/ui/one-language";
import { ScreenContainer } from "@/components/ui/screen-container";

/** Speaks Dutch to everybody. */
export const DutchPage = ({ children }: { children: ReactNode }) => (
  <OneLanguage speaks="nl">
    <ScreenContainer>{children}</ScreenContainer>
  </OneLanguage>
);
