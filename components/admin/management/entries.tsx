/*
 * Connects a query to `ScreenList` for the management tabs, which supply just the row and the
 * empty text. Unlike the dashboard's lists, a pull here runs the query's own `refetch`, so the
 * rows themselves are read again.
 */
import type { ReactElement } from "react";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import type { Asked } from "@/components/ui/with-answer";

type Props<T> = {
  query: Asked<readonly T[]>;
  renderRow: (row: T) => ReactElement;
  empty: string;
};

/** One of the lists that can be managed. */
export function Entries<T extends { id: number }>({ query, renderRow, empty }: Props<T>) {
  return (
    <ScreenList
      items={query.data}
      of={query}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderRow}
      empty={
        <Text tone="muted" align="center" style={{ paddingVertical: 32 }}>
          {empty}
        </Text>
      }
      onRefresh={query.refetch}
    />
  );
}
