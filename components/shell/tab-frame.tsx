import type { ReactNode } from "react";
import { View } from "react-native";
import { ScreenContainer } from "@/components/ui/screen-container";
import { Text } from "@/components/ui/text";

type Props = { title: string; header?: ReactNode; children?: ReactNode };

/** The frame of a tab: its title, on some tabs below a header. */
export function TabFrame({ title, header, children }: Props) {
  return (
    <ScreenContainer>
      {header}
      <View className="px-5 pb-3 pt-4">
        <Text size="display">{title}</Text>
      </View>
      {children}
    </ScreenContainer>
  );
}
