import type { ReactNode } from "react";
import { View } from "react-native";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";

type Props = { children: ReactNode; maxWidth?: number };

/** The frame of the screens that lead into an account: one narrow column in the middle. */
export function SignInFrame({ children, maxWidth = 340 }: Props) {
  return (
    <ScreenContainer edges={["top", "bottom", "left", "right"]}>
      <ScreenScroll centered>
        <View style={{ width: "100%", maxWidth, alignSelf: "center", gap: 16 }}>{children}</View>
      </ScreenScroll>
    </ScreenContainer>
  );
}

/** Says at the top of the column what the user is about to do. */
export function FormHeading({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={{ gap: 8, marginBottom: 8 }}>
      <Text size="display" align="center">
        {title}
      </Text>
      {children && (
        <Text tone="muted" align="center">
          {children}
        </Text>
      )}
    </View>
  );
}
