import * as Haptics from "expo-haptics";

const { ImpactFeedbackStyle, NotificationFeedbackType } = Haptics;

const FEELS = {
  light: () => Haptics.impactAsync(ImpactFeedbackStyle.Light),
  medium: () => Haptics.impactAsync(ImpactFeedbackStyle.Medium),
  success: () => Haptics.notificationAsync(NotificationFeedbackType.Success),
  warning: () => Haptics.notificationAsync(NotificationFeedbackType.Warning),
};

export type Feel = keyof typeof FEELS;

/** Lets the hand feel what happened. Never fails and needn't be awaited: a phone may lack the motor for it. */
export const giveHaptic = (feel: Feel) => FEELS[feel]().catch(() => {});
