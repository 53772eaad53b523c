import { useRef } from "react";
import type { LayoutChangeEvent, ScrollView } from "react-native";

/** So much of what stands above the field stays in sight. */
const ABOVE = 100;

export type ScrollTo<Field extends string> = ReturnType<typeof useScrollTo<Field>>;

/** Brings a field of a long form into sight. The fields, or what wraps them, lie directly in the scrolled content. */
export function useScrollTo<Field extends string>() {
  const ref = useRef<ScrollView>(null);
  const offsets = useRef(new Map<Field, number>());

  return {
    ref,
    /** For the `onLayout` of what holds the field, or several side by side. */
    place:
      (...fields: Field[]) =>
      (event: LayoutChangeEvent) => {
        for (const field of fields) offsets.current.set(field, event.nativeEvent.layout.y);
      },
    to: (field: Field) =>
      ref.current?.scrollTo({ y: Math.max(0, (offsets.current.get(field) ?? 0) - ABOVE), animated: true }),
    /** For another page of the form, which has other fields. */
    toTop: () => {
      offsets.current.clear();
      ref.current?.scrollTo({ y: 0, animated: true });
    },
  };
}
