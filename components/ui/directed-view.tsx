import { View, type ViewProps } from "react-native";
import { useDirection } from "./use-direction";

/**
 * The root of whatever runs in the reading direction: rows follow it, and Android reads neighbours aloud in its order.
 * A browser draws a modal outside the app's view, so modals need their own.
 */
export function DirectedView({ style, ...view }: ViewProps) {
  const { direction } = useDirection();
  // Only a browser knows `dir`. A phone that drops the box itself would drop its order, too.
  return <View {...{ dir: direction }} collapsable={false} style={[{ flex: 1, direction }, style]} {...view} />;
}
