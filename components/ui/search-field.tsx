import { useTexts } from "@/lib/i18n/use-texts";
import { Glyph } from "./glyph";
import { IconButton } from "./icon-button";
import { InputBox, type InputProps } from "./input-box";

type Props = InputProps & {
  value: string;
  onChangeText: (text: string) => void;
  /** What the cross does; without it, it empties the field. */
  onClear?: () => void;
  /** Whether there is something to clear: any text, unless told. */
  clearable?: boolean;
};

/** A field whose text searches or filters, with a cross to clear it. */
export function SearchField({ value, onChangeText, onClear, clearable, ...input }: Props) {
  const { tx } = useTexts();
  const cross = (
    <IconButton
      label={tx("Wissen", "Clear", "مسح")}
      glyph="close"
      size={20}
      tone="muted"
      onPress={onClear ?? (() => onChangeText(""))}
    />
  );
  return (
    <InputBox
      value={value}
      onChangeText={onChangeText}
      autoCorrect={false}
      returnKeyType="search"
      leading={<Glyph name="search" size={20} tone="muted" />}
      trailing={(clearable ?? value !== "") && cross}
      {...input}
    />
  );
}
