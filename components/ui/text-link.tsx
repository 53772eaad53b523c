import { StyleSheet } from "react-native";
import { Tappable, type TappableProps } from "./tappable";
import { Text, type TextTone } from "./text";

export type TextLinkProps = Omit<TappableProps, "children"> & { title: string; tone?: TextTone };

/** A quiet action in words, for what leads away from the main one. */
export function TextLink({ title, tone = "primary", style, ...control }: TextLinkProps) {
  return (
    <Tappable role="link" style={[styles.link, style]} {...control}>
      <Text strong tone={tone} align="center">
        {title}
      </Text>
    </Tappable>
  );
}

const styles = StyleSheet.create({ link: { paddingHorizontal: 4, alignItems: "center" } });
