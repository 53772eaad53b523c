import { RefreshControl } from "react-native";
import { useBusy } from "@/lib/async/use-jobs";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";

/** Lets a list or page be pulled down for news. The spinner stays until `onRefresh` is done. */
export function usePullToRefresh(onRefresh?: () => Promise<unknown>) {
  const { surface } = useColors();
  const { accent } = useReadableColors();
  const { busy, run } = useBusy();
  if (!onRefresh) return undefined;
  return (
    <RefreshControl
      refreshing={busy}
      onRefresh={() => run(async () => void (await onRefresh()))}
      colors={[accent]}
      tintColor={accent}
      progressBackgroundColor={surface}
    />
  );
}
