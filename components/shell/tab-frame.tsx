import type { ReactNode } from "react";
import { View } from "react-native";
import { DateTimeHeader } from "@/components/calendar/date-time-header";
import { ScreenContainer } from "@/components/ui/screen-container";
import { Text } from "@/components/ui/text";

type Props = { title: string; showsDate?: boolean; children?: ReactNode };

/** The frame of a tab: its title, on some tabs below the place, date and time of the moment. */
export function TabFrame({ title, showsDate = false, children }: Props) {
  return (
    <ScreenContainer>
      {showsDate && <DateTimeHeader />}
      <View className="px-5 pb-3 pt-4">
        <Text size="display">{title}</Text>
      </View>
      {children}
    </ScreenContainer>
  );
}
