import type { ReactElement } from "react";
import { LoadingNotice } from "@/components/ui/notices";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";

type Props<T> = {
  query: { data?: readonly T[]; isLoading: boolean; refetch: () => Promise<unknown> };
  renderRow: (row: T) => ReactElement;
  /** Also stands there when they couldn't be loaded. */
  empty: string;
};

/** One of the lists that can be managed. */
export function Entries<T extends { id: number }>({ query, renderRow, empty }: Props<T>) {
  if (query.isLoading) return <LoadingNotice title="Laden..." />;
  return (
    <ScreenList
      items={query.data ?? []}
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
