import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { FailedNotice } from "@/components/ui/notices";

type Props = PropsWithChildren<{
  /** The record that it shows has been read, or there is none yet. */
  isReady: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}>;

/** A form that takes nothing before its record is there: the record would take the place of what was typed. */
export function RecordForm({ isReady, hasFailed, onRetry, children }: Props) {
  if (hasFailed) return <FailedNotice onRetry={onRetry} />;
  return (
    <View pointerEvents={isReady ? "auto" : "none"} style={{ gap: 24, opacity: isReady ? 1 : 0.5 }}>
      {children}
    </View>
  );
}
