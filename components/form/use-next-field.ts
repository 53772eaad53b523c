import { useRef } from "react";
import type { TextInput, TextInputProps } from "react-native";

type FieldProps = Pick<TextInputProps, "returnKeyType" | "submitBehavior" | "onSubmitEditing"> & {
  ref: (field: TextInput | null) => void;
};

/**
 * Lets the keyboard's own key lead through a form. Each field takes the properties of its place, counted from 0;
 * the last one also names what the key does there.
 */
export function useNextField() {
  const fields = useRef<(TextInput | null)[]>([]);
  return (place: number, finish?: () => void): FieldProps => ({
    ref: (field) => {
      fields.current[place] = field;
    },
    returnKeyType: finish ? "done" : "next",
    submitBehavior: finish ? "blurAndSubmit" : "submit",
    onSubmitEditing: finish ?? (() => fields.current[place + 1]?.focus()),
  });
}
