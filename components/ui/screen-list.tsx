import type { ReactElement } from "react";
import { FlatList, type FlatListProps, View } from "react-native";
import { LoadingNotice } from "./notices";
import { pageStyles } from "./screen-scroll";
import { usePullToRefresh } from "./use-pull-to-refresh";
import { type Asked, NoAnswer } from "./with-answer";

type Own = "data" | "renderItem" | "refreshing" | "refreshControl" | "onRefresh" | "className";

type Props<T> = Omit<FlatListProps<T>, Own> & {
  /** Undefined until they are known. */
  items?: readonly T[];
  renderItem: (item: T, index: number) => ReactElement | null;
  /** What scrolls along above the items. */
  header?: ReactElement;
  /** In place of the items when there are none, such as an `EmptyNotice`. */
  empty?: ReactElement | null;
  /** Where the items come from, if that can fail. Those that are known stay. */
  of?: Asked;
  /** Reads them anew when the user pulls the list down. */
  onRefresh?: () => Promise<unknown>;
  gap?: number;
};

/** The scrolling body of a screen whose list may be long: only what is near the window gets drawn. */
export function ScreenList<T>({ items, renderItem, header, empty, of, onRefresh, gap = 12, ...list }: Props<T>) {
  const refreshControl = usePullToRefresh(onRefresh);
  return (
    <FlatList
      data={items}
      renderItem={({ item, index }) => renderItem(item, index)}
      ListHeaderComponent={header && <View style={{ gap }}>{header}</View>}
      ListEmptyComponent={of ? <NoAnswer of={of} empty={empty} /> : items ? empty : <LoadingNotice />}
      refreshControl={refreshControl}
      keyboardShouldPersistTaps="handled"
      style={pageStyles.fill}
      contentContainerStyle={[pageStyles.content, { gap }]}
      {...list}
    />
  );
}
