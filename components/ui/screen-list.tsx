import type { ReactElement } from "react";
import { FlatList, type FlatListProps, View } from "react-native";
import { FailedNotice, LoadingNotice } from "./notices";
import { pageStyles } from "./screen-scroll";
import { usePullToRefresh } from "./use-pull-to-refresh";

type Own = "data" | "renderItem" | "refreshing" | "refreshControl" | "onRefresh" | "className";

type Props<T> = Omit<FlatListProps<T>, Own> & {
  /** Undefined until they are known. */
  items?: readonly T[];
  renderItem: (item: T, index: number) => ReactElement | null;
  /** What scrolls along above the items. */
  header?: ReactElement;
  /** In place of the items when there are none, such as an `EmptyNotice`. */
  empty?: ReactElement | null;
  /** The items couldn't be read. Those that are known stay. */
  failed?: boolean;
  /** Reads them anew: by pulling, or by the button after a failure. */
  onRefresh?: () => Promise<unknown>;
  gap?: number;
};

/** The scrolling body of a screen whose list may be long: only what is near the window gets drawn. */
export function ScreenList<T>({ items, renderItem, header, empty, failed, onRefresh, gap = 12, ...list }: Props<T>) {
  const { refreshing, refresh, refreshControl } = usePullToRefresh(onRefresh);
  const unknown = failed && !refreshing ? <FailedNotice onRetry={refresh} /> : <LoadingNotice />;
  return (
    <FlatList
      data={items}
      renderItem={({ item, index }) => renderItem(item, index)}
      ListHeaderComponent={header && <View style={{ gap }}>{header}</View>}
      ListEmptyComponent={items && !failed ? empty : unknown}
      refreshControl={refreshControl}
      keyboardShouldPersistTaps="handled"
      style={pageStyles.fill}
      contentContainerStyle={[pageStyles.content, { gap }]}
      {...list}
    />
  );
}
