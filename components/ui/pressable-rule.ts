import { cssInterop } from "nativewind";
import { Pressable } from "react-native";

/** Pressable controls are styled by their style values alone: class names would cover their press feedback. */
cssInterop(Pressable, { className: false });
