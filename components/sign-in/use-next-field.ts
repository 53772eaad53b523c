import { useRef } from "react";
import type { TextInput, TextInputProps } from "react-native";

type FieldProps = Pick<TextInputProps, "returnKeyType" | "submitBehavior" | "onSubmitEditing"> & {
  ref: (field: TextInput | null) => void;
};

/** Lets the keyboard's next key lead through a form. Each field takes the properties of its place, counted from 0. */
export function useNextField() {
  const fields = useRef<(TextInput | null)[]>([]);
  return (place: number): FieldProps => ({
    ref: (field) => {
      fields.current[place] = field;
    },
    returnKeyType: "next",
    submitBehavior: "submit",
    onSubmitEditing: () => fields.current[place + 1]?.focus(),
  });
}
