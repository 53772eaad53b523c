import { useIsFocused } from "expo-router";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useOwnBack } from "@/lib/navigation/use-own-back";
import { Glyph } from "./glyph";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { Text } from "./text";

/** `title` says where it leads, with an arrow of its own. */
type Props = { onPress?: () => void; title?: string };

/** The way back to what this view stands in place of, by the phone's own button too; without one to the former screen. */
export function BackLine({ onPress, title }: Props) {
  const { t, isRTL } = useTexts();
  // From screen to screen that button finds its way itself.
  useOwnBack(useIsFocused() && onPress !== undefined, () => onPress?.());
  return (
    <Row>
      <Tappable onPress={onPress ?? (() => goBackOr("/"))}>
        <Row gap={8}>
          {!title && <Glyph name={isRTL ? "arrow-forward" : "arrow-back"} size={20} tone="primary" />}
          <Text strong tone="primary">
            {title ?? t("auth.back")}
          </Text>
        </Row>
      </Tappable>
    </Row>
  );
}
