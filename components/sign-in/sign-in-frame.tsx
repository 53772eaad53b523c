import { type ComponentProps, createContext, type ReactNode, use, useEffect, useRef } from "react";
import { type ScrollView, View } from "react-native";
import { Message } from "@/components/ui/message";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";

type Props = { children: ReactNode; maxWidth?: number };

const ScrollToEnd = createContext(() => {});

/** The frame of the screens that lead into an account: one narrow column in the middle. */
export function SignInFrame({ children, maxWidth = 340 }: Props) {
  const scroll = useRef<ScrollView>(null);
  return (
    <ScreenContainer edges={["top", "bottom", "left", "right"]}>
      <ScreenScroll ref={scroll} centered>
        <ScrollToEnd value={() => scroll.current?.scrollToEnd()}>
          <View style={{ width: "100%", maxWidth, alignSelf: "center", gap: 16 }}>{children}</View>
        </ScrollToEnd>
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

/** What came of a press. On a small phone it appears out of sight, or pushes the buttons there. */
export function FormMessage({ text, kind }: Pick<ComponentProps<typeof Message>, "text" | "kind">) {
  const scrollToEnd = use(ScrollToEnd);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new text is worth the movement
  useEffect(() => {
    if (text) scrollToEnd();
  }, [text]);
  return <Message centered kind={kind} text={text} />;
}
