import { StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import { inkOf } from "@/lib/theme/ink";
import { useColorScheme, useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { Tappable } from "./tappable";
import { useDirection } from "./use-direction";

/** A meaning, or a colour that belongs to what is shown, such as a category's. */
export type Tint = "primary" | "success" | "warning" | "error" | `#${string}`;

export type CardProps = ViewProps & {
  onPress?: () => void;
  onLongPress?: () => void;
  /** Every one of quick taps counts. */
  countsEach?: boolean;
  disabled?: boolean;
  /** One of several that is chosen, or that counts now. */
  chosen?: boolean;
  tone?: Tint;
  /** A coloured edge where reading starts. */
  stripe?: Tint;
};

/** A soft surface that holds what belongs together; with `onPress` all of it is one button, or what `role` says. */
export function Card({
  onPress,
  onLongPress,
  countsEach,
  disabled,
  chosen,
  tone,
  stripe,
  style,
  className,
  children,
  ...view
}: CardProps) {
  const surface = useSurface({ chosen, tone });
  const look = [styles.card, stripe && styles.striped, surface, style];
  const content = (
    <>
      {stripe && <Stripe tint={stripe} />}
      {children}
    </>
  );
  if (!onPress) {
    return (
      <View className={className} style={look} {...view}>
        {content}
      </View>
    );
  }
  const isMark = view.role === "radio" || view.role === "checkbox";
  const choice = isMark ? { "aria-checked": chosen } : { "aria-selected": chosen, "aria-pressed": chosen };
  // What opens and closes says that instead.
  const state = "aria-expanded" in view ? {} : choice;
  return (
    <Tappable
      onPress={onPress}
      onLongPress={onLongPress}
      countsEach={countsEach}
      disabled={disabled}
      style={look}
      {...state}
      {...view}
    >
      {content}
    </Tappable>
  );
}

/** Fill and border of whatever can be chosen or has a tone, also where it isn't a card. */
export function useSurface({ chosen = false, tone }: Pick<CardProps, "chosen" | "tone">): ViewStyle {
  const colors = useColors();
  const { primary } = useReadableColors();
  const color = useTint(tone ?? "primary");
  if (chosen) return { backgroundColor: `${color}2B`, borderColor: tone ? color : primary };
  if (tone) return { backgroundColor: `${color}1A`, borderColor: `${color}4D` };
  return { backgroundColor: colors.surface, borderColor: colors.border };
}

/** The colour itself, for fills and bars; words on it take a `tone` of `Text` or its ink. */
export function useTint(tint: Tint): string {
  const { success, warning, error } = useColors();
  const { accent } = useReadableColors();
  const named: Partial<Record<Tint, string>> = { primary: accent, success, warning, error };
  return named[tint] ?? tint;
}

/** The same as letters that can be read in both schemes. */
export const useInk = (tint: Tint): string => inkOf(useTint(tint), useColorScheme());

function Stripe({ tint }: { tint: Tint }) {
  const { start } = useDirection();
  return <View style={[styles.stripe, { [start]: 0, backgroundColor: useTint(tint) }]} />;
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 20, borderWidth: 1 },
  striped: { overflow: "hidden" },
  stripe: { position: "absolute", top: 0, bottom: 0, width: 5 },
});
