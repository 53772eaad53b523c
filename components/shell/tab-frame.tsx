import type { ReactNode } from "react";
import { View } from "react-native";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";

type Props = { title: string; header?: ReactNode; children?: ReactNode };

/** The frame of a tab: its title, on some tabs below a header. */
export function TabFrame({ title, header, children }: Props) {
  return (
    <ScreenContainer>
      {header}
      <View className="px-5 pb-3 pt-4">
        <PageTitle title={title} />
      </View>
      {children}
    </ScreenContainer>
  );
}
