/*
 * Draws a boxed list of options that can be pressed, with round or square marks. It keeps no
 * selection of its own: at each render it asks isSelected about every option, and a press hands
 * the option's value to onPress. Whether that press replaces, adds or removes an answer is up to
 * the caller.
 */
import { StyleSheet, View } from "react-native";
import { useSurface } from "@/components/ui/card";
import { CheckMark } from "@/components/ui/check-mark";
import { useBoxStyle } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * The value is what is compared and reported, and it is also the React key, so it must be unique
 * within one list. The label is only for showing.
 */
export type Option = { value: string; label: string };

type Props = {
  options: readonly Option[];
  isSelected: (value: string) => boolean;
  onPress: (value: string) => void;
  /** Round marks for one answer, square ones for several. */
  mark: "radio" | "checkbox";
  error?: boolean;
};

export function OptionList({ options, isSelected, onPress, mark, error = false }: Props) {
  const { dig } = useTexts();
  const { backgroundColor } = useSurface({ chosen: true });
  const box = useBoxStyle(error);

  return (
    <View role={mark === "radio" ? "radiogroup" : "group"} style={[box, styles.list]}>
      {options.map(({ value, label }) => {
        // Asked once per option, so that the spoken state, the background, the mark and the text
        // can't contradict each other.
        const selected = isSelected(value);
        return (
          <Tappable
            key={value}
            role={mark}
            aria-checked={selected}
            onPress={() => onPress(value)}
            style={[styles.option, selected && { backgroundColor }]}
          >
            <Row>
              <CheckMark shape={mark} checked={selected} />
              <Words style={{ flex: 1 }}>
                <Text strong={selected} tone={selected ? "primary" : "text"}>
                  {dig(label)}
                </Text>
              </Words>
            </Row>
          </Tappable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 4, gap: 2 },
  option: { minHeight: 52, paddingHorizontal: 12, paddingVertical: 10, borderRadius: 10 },
});
