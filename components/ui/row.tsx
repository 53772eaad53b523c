import { View, type ViewProps } from "react-native";
import { useDirection } from "./use-direction";

type Props = ViewProps & { gap?: number; align?: "center" | "flex-start" | "flex-end" | "stretch"; wrap?: boolean };

/** Children side by side in the reading direction. */
export function Row({ gap = 12, align = "center", wrap = false, style, ...view }: Props) {
  const { row } = useDirection();
  return (
    <View
      style={[{ flexDirection: row, alignItems: align, gap, flexWrap: wrap ? "wrap" : "nowrap" }, style]}
      {...view}
    />
  );
}
