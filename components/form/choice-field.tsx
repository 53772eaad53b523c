import { use, useState } from "react";
import { StyleSheet } from "react-native";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { QuestionContext } from "./form-field";
import { type Option, OptionList } from "./option-list";

type Props = {
  value: string;
  options: readonly Option[];
  onSelect: (value: string) => void;
  error?: boolean;
};

/** One of the options, or an answer of the user's own; without `onChangeText` that goes to `onSelect` too. */
export function SelectField({ onChangeText, ...field }: Props & { onChangeText?: (text: string) => void }) {
  return <ChoiceField {...field} onChangeText={onChangeText ?? field.onSelect} />;
}

type HybridProps = Props & { onChangeText: (text: string) => void; placeholder?: string };

/** One of the options, or an answer of the user's own, for which the question may give an example. */
export function HybridField(field: HybridProps) {
  return <ChoiceField {...field} />;
}

/** Both kinds of answer share one place: an answer is the user's own when no option has that value. */
function ChoiceField({ value, options, onSelect, onChangeText, placeholder, error = false }: HybridProps) {
  const { tx } = useTexts();
  const ownAnswer = options.some((option) => option.value === value) ? "" : value;
  const [open, setOpen] = useState(ownAnswer !== "");

  return (
    <>
      <Row gap={8} role="tablist">
        <ModeButton title={tx("Keuze", "Choose", "اختيار")} selected={!open} onPress={() => setOpen(false)} />
        <ModeButton
          title={tx("Open antwoord", "Open answer", "جواب مفتوح")}
          selected={open}
          onPress={() => setOpen(true)}
        />
      </Row>
      {open ? (
        <OwnAnswer
          value={value}
          ownAnswer={ownAnswer}
          onChangeText={onChangeText}
          placeholder={placeholder}
          error={error}
        />
      ) : (
        <OptionList
          mark="radio"
          options={options}
          isSelected={(option) => option === value}
          onPress={onSelect}
          error={error}
        />
      )}
    </>
  );
}

type OwnAnswerProps = Pick<HybridProps, "value" | "onChangeText" | "placeholder" | "error"> & { ownAnswer: string };

/** What is typed stays in sight, also where it is an option's value on the way to a longer answer. */
function OwnAnswer({ value, ownAnswer, onChangeText, placeholder, error }: OwnAnswerProps) {
  const { tx } = useTexts();
  const colors = useColors();
  const [typed, setTyped] = useState("");

  return (
    <InputBox
      accessibilityLabel={use(QuestionContext)}
      lines={3}
      value={value === typed ? typed : ownAnswer}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText(text);
      }}
      placeholder={placeholder ?? tx("Typ hier uw antwoord...", "Type your answer here...", "اكتب إجابتك هنا...")}
      error={error}
      borderColor={colors.primary}
    />
  );
}

function ModeButton({ title, selected, onPress }: { title: string; selected: boolean; onPress: () => void }) {
  const colors = useColors();
  const look = selected
    ? { backgroundColor: colors.primary, borderColor: colors.primary }
    : { borderColor: colors.border };
  return (
    <Tappable role="tab" aria-selected={selected} onPress={onPress} style={[styles.mode, look]}>
      <Text size="small" strong align="center" tone={selected ? "onPrimary" : "text"}>
        {title}
      </Text>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  mode: { flex: 1, paddingHorizontal: 6, paddingVertical: 8, borderWidth: 1.5, borderRadius: 14 },
});
