import { Children, isValidElement, type ReactNode, useEffect, useState } from "react";
import { Platform, ScrollView, StyleSheet, View, type ViewProps } from "react-native";
import { AboveKeyboard } from "@/components/ui/above-keyboard";
import { COLUMN } from "@/components/ui/column";
import { SaysArrivals } from "./chat-bubble";
import { Composer, type ComposerProps } from "./composer";
import { useFollowEnd } from "./use-follow-end";

type Props = ComposerProps & {
  /** The messages, oldest first: bubbles, notices, cards. */
  children?: ReactNode;
  /** In place of the messages while there are none. */
  empty?: ReactNode;
  /** Between the messages and the field. */
  above?: ReactNode;
};

/** A conversation that fills the rest of the screen. Its end stays in sight unless the reader has scrolled up. */
export function Chat({ children, empty, above, onSend, ...composer }: Props) {
  const messages = Children.toArray(children);
  const keys = messages.map((message) => isValidElement(message) && message.key).join();
  const { scroll, toEnd, onStartShouldSetResponderCapture } = useFollowEnd(keys);
  const isEmpty = messages.length === 0;

  function handleSend(text: string) {
    toEnd();
    return onSend(text);
  }

  return (
    <AboveKeyboard>
      <ScrollView
        {...scroll}
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        contentContainerStyle={[styles.content, isEmpty && styles.empty]}
      >
        {isEmpty ? (
          empty
        ) : (
          <ChatLog onStartShouldSetResponderCapture={onStartShouldSetResponderCapture} style={styles.messages}>
            {children}
          </ChatLog>
        )}
      </ScrollView>
      {above}
      <Composer onSend={handleSend} {...composer} />
    </AboveKeyboard>
  );
}

/** The messages of a conversation, of which those that come later are said aloud. It comes with the first ones. */
export function ChatLog({ children, ...view }: ViewProps) {
  const [isRead, setRead] = useState(false);
  useEffect(() => setRead(true), []);
  return (
    <View role="log" {...view}>
      {/* A browser does so for every log; Android would begin again at the oldest message. */}
      <SaysArrivals value={isRead && Platform.OS !== "web"}>{children}</SaysArrivals>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { ...COLUMN, paddingHorizontal: 16, paddingVertical: 12 },
  empty: { flexGrow: 1, justifyContent: "center" },
  messages: { gap: 8 },
});
