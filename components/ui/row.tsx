import { View, type ViewProps } from "react-native";
import { useDirection } from "./use-direction";

type Props = ViewProps & {
  gap?: number;
  align?: "center" | "flex-start" | "flex-end" | "stretch";
  wrap?: boolean;
  /** In every language, as a clock does. */
  fromLeft?: boolean;
};

/** Children side by side in the reading direction. */
export function Row({ gap = 12, align = "center", wrap = false, fromLeft = false, style, ...view }: Props) {
  const { writing } = useDirection();
  const own = fromLeft ? "ltr" : writing;
  return (
    <View
      // A phone that drops the box itself would read its children in the order of what is around it.
      collapsable={!own}
      style={[
        { flexDirection: "row", alignItems: align, gap, flexWrap: wrap ? "wrap" : "nowrap" },
        own && { direction: own },
        style,
      ]}
      {...view}
    />
  );
}
