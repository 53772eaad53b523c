// The styling layer registers its own rules with the first element drawn; ours has to come after them.
import "react-native-css-interop/dist/runtime/components";
import { cssInterop } from "nativewind";
import { Pressable } from "react-native";

/**
 * Pressable controls are styled by their style values alone. Their class names go to a property that nothing reads:
 * merely switched off, they would reach the view inside the control and style that.
 */
cssInterop(Pressable, { className: "ignoredClassName" as "style" });
