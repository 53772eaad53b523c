import { ScrollView, useWindowDimensions, View } from "react-native";
import { BottomSheet } from "@/components/ui/bottom-sheet";
import { TextLink } from "@/components/ui/text-link";
import { Choice } from "./choice";

export type PlaceOption = { name: string; label: string; flag?: string };

type Props = {
  visible: boolean;
  title: string;
  options: PlaceOption[];
  chosen: string;
  onChoose: (name: string) => void;
  /** The last row, for a place that the list lacks. */
  other: string;
  onOther: () => void;
  onClose: () => void;
};

export function PlaceSheet({ visible, title, options, chosen, onChoose, other, onOther, onClose }: Props) {
  const { height } = useWindowDimensions();
  const pick = (choose: () => void) => () => {
    choose();
    onClose();
  };

  return (
    <BottomSheet visible={visible} onClose={onClose} title={title}>
      <ScrollView style={{ maxHeight: Math.min(420, height * 0.6) }}>
        <View role="radiogroup" aria-label={title}>
          {options.map(({ name, label, flag }) => (
            <Choice
              key={name}
              inList
              title={label}
              emoji={flag}
              selected={name === chosen}
              onPress={pick(() => onChoose(name))}
            />
          ))}
        </View>
        <TextLink title={other} onPress={pick(onOther)} />
      </ScrollView>
    </BottomSheet>
  );
}
