import type { ReactNode } from "react";
import { PageLanguage } from "@/lib/i18n/use-texts";
import { DirectedView } from "./directed-view";
import { OwnDirection } from "./use-direction";

/** A page that speaks Dutch or English to everybody, and so runs from the left. Dates stay as the user reads them. */
export const OneLanguage = ({ speaks, children }: { speaks: "nl" | "en"; children: ReactNode }) => (
  <PageLanguage value={speaks}>
    <OwnDirection value={false}>
      <DirectedView>{children}</DirectedView>
    </OwnDirection>
  </PageLanguage>
);
