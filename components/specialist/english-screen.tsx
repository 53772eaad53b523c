import type { ReactNode } from "react";
import { View } from "react-native";
import { COLUMN } from "@/components/ui/column";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { OwnDirection } from "@/components/ui/use-direction";

type Props = {
  title: string;
  onRefresh?: () => Promise<unknown>;
  /** Stays above what scrolls. */
  above?: ReactNode;
  children: ReactNode;
};

/** A page that speaks English to everybody, and so runs from the left. */
export const EnglishScreen = ({ title, onRefresh, above, children }: Props) => (
  <OwnDirection value={false}>
    <ScreenContainer>
      <ScreenHeader title={title} lines={2} />
      {above && <View style={{ ...COLUMN, paddingHorizontal: 20, paddingBottom: 8 }}>{above}</View>}
      <ScreenScroll onRefresh={onRefresh}>{children}</ScreenScroll>
    </ScreenContainer>
  </OwnDirection>
);
