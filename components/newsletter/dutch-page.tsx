import type { ReactNode } from "react";
import { ScreenContainer } from "@/components/ui/screen-container";
import { OwnDirection } from "@/components/ui/use-direction";

/** Speaks Dutch to everybody, and so runs from the left. */
export const DutchPage = ({ children }: { children: ReactNode }) => (
  <OwnDirection value={false}>
    <ScreenContainer>{children}</ScreenContainer>
  </OwnDirection>
);
