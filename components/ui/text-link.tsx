import { Tappable, type TappableProps } from "./tappable";
import { Text, type TextTone } from "./text";

type Props = Omit<TappableProps, "children"> & { title: string; tone?: TextTone };

/** A quiet action in words, for what leads away from the main one. */
export function TextLink({ title, tone = "primary", style, ...control }: Props) {
  return (
    <Tappable role="link" style={[{ paddingHorizontal: 4, alignItems: "center" }, style]} {...control}>
      <Text strong tone={tone} align="center">
        {title}
      </Text>
    </Tappable>
  );
}
