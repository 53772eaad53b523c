import { type Dispatch, type ReactNode, type SetStateAction, useState } from "react";
import { Platform, StyleSheet, type TextInputProps, type TextStyle, View } from "react-native";
import { COLUMN } from "@/components/ui/column";
import { IconButton } from "@/components/ui/icon-button";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { useBusy } from "@/lib/async/use-jobs";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";

export type ComposerProps = {
  /** The text leaves the field when this is done: at once, or with the promise. When it fails, the text stays. */
  onSend: (text: string) => unknown;
  placeholder?: string;
  maxLength?: number;
  /** An answer is awaited: the user can write, but not send. */
  waiting?: boolean;
  /** Something else is ready to be sent, such as a picture: the text may be empty. */
  hasMore?: boolean;
  /** The keyboard's return key sends, instead of starting a line. */
  returnSends?: boolean;
  /** A `useState("")` of the screen's own, where the text outlives this field or is filled in from elsewhere. */
  draft?: [string, Dispatch<SetStateAction<string>>];
  /** Before the field, such as a button that attaches. */
  leading?: ReactNode;
  onFocus?: () => void;
};

/** The field in which a message is written, and the button that sends it. */
export function Composer({ onSend, waiting = false, hasMore = false, draft, leading, ...field }: ComposerProps) {
  const { placeholder, maxLength, returnSends = false, onFocus } = field;
  const { tx, isRTL } = useTexts();
  const colors = useColors();
  const { busy, run } = useBusy();
  const own = useState("");
  const [text, setText] = draft ?? own;
  const canSend = !waiting && (hasMore || text.trim() !== "");

  async function send() {
    try {
      await onSend(text.trim());
    } catch {
      return;
    }
    // What was written meanwhile is the next message.
    setText((now) => (now.startsWith(text) ? now.slice(text.length).trimStart() : now));
  }
  const handleSend = () => {
    if (canSend) run(send);
  };

  return (
    <Row gap={8} align="flex-end" style={styles.bar}>
      {leading}
      <View style={styles.field}>
        <InputBox
          accessibilityLabel={placeholder ?? tx("Bericht", "Message", "رسالة")}
          placeholder={placeholder ?? tx("Typ een bericht...", "Type a message...", "اكتب رسالة...")}
          value={text}
          onChangeText={setText}
          maxLength={maxLength}
          onFocus={onFocus}
          multiline
          // A number of lines would keep the field at that height.
          numberOfLines={undefined}
          {...(returnSends && sendOnReturn(handleSend))}
          style={[styles.input, growing]}
        />
      </View>
      <IconButton
        label={tx("Versturen", "Send", "إرسال")}
        glyph="send"
        tone="onPrimary"
        busy={busy}
        disabled={!canSend}
        onPress={handleSend}
        style={[styles.send, { backgroundColor: colors.primary }, isRTL && styles.mirrored]}
      />
    </Row>
  );
}

/** A browser's field of several lines never submits by itself, and must not start a line either. */
const sendOnReturn = (send: () => void): TextInputProps =>
  Platform.OS === "web"
    ? {
        onKeyPress: (event) => {
          if (event.nativeEvent.key !== "Enter") return;
          event.preventDefault();
          send();
        },
      }
    : { submitBehavior: "submit", returnKeyType: "send", onSubmitEditing: send };

const styles = StyleSheet.create({
  bar: { ...COLUMN, paddingHorizontal: 12, paddingVertical: 8 },
  field: { flex: 1 },
  input: { minHeight: 46, maxHeight: 120, paddingVertical: 11, lineHeight: 22 },
  send: { borderRadius: 24 },
  mirrored: { transform: [{ scaleX: -1 }] },
});

/** A phone's field grows with its text by itself; a browser's has to be told. */
const growing = Platform.OS === "web" && ({ fieldSizing: "content" } as TextStyle);
