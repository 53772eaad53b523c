/*
 * Opens a bottom sheet with a scrolling list of options, of which one can be marked. Choosing a
 * row or the extra link reports to the caller and then closes the sheet; the caller keeps both the
 * choice and the visibility.
 */
import { ScrollView, useWindowDimensions, View } from "react-native";
import { BottomSheet } from "@/components/ui/bottom-sheet";
import { TextLink } from "@/components/ui/text-link";
import { Choice } from "./choice";
import type { Option } from "./option-list";

type Props = {
  visible: boolean;
  title: string;
  options: readonly (Option & { emoji?: string })[];
  /**
   * With null, or a value that no option has, no row is marked.
   */
  chosen: string | null;
  onChoose: (value: string) => void;
  /** The last row, for what the list lacks. */
  other?: { label: string; onPress: () => void };
  onClose: () => void;
};

/** One choice out of a list that is too long to stand in the page. */
export function ChoiceSheet({ visible, title, options, chosen, onChoose, other, onClose }: Props) {
  const { height } = useWindowDimensions();
  // Returns a press handler, so each row gets its own action followed by the same closing step.
  const pick = (choose: () => void) => () => {
    choose();
    onClose();
  };

  // The list takes at most 60% of the window: 360 of a height of 600, but 420 of 800, where 480
  // would pass the cap.
  return (
    <BottomSheet visible={visible} onClose={onClose} title={title}>
      <ScrollView style={{ maxHeight: Math.min(420, height * 0.6) }}>
        <View role="radiogroup" aria-label={title}>
          {options.map(({ value, label, emoji }) => (
            <Choice
              key={value}
              inList
              title={label}
              emoji={emoji}
              selected={value === chosen}
              onPress={pick(() => onChoose(value))}
            />
          ))}
        </View>
        {other && <TextLink title={other.label} onPress={pick(other.onPress)} />}
      </ScrollView>
    </BottomSheet>
  );
}
