import { type Href, router } from "expo-router";
import type { ReactElement } from "react";
import { Button } from "@/components/ui/button";
import { LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";

type Props<T> = {
  title: string;
  /** What couldn't be loaded counts as none. */
  query: { data?: readonly T[]; isLoading: boolean };
  renderRow: (row: T) => ReactElement;
  /** Where a new one is made. */
  editor?: Href;
  empty?: string;
  /** The counts are all that a pull reads anew. */
  onRefresh: () => Promise<unknown>;
};

/** One of the dashboard's lists, with how many there are. */
export function OverviewList<T extends { id: number }>({
  title,
  query,
  renderRow,
  editor,
  empty,
  onRefresh,
}: Props<T>) {
  if (query.isLoading) return <LoadingNotice title="Laden..." />;
  const rows = query.data ?? [];
  const header = (
    <Row wrap>
      <Text size="heading" role="heading" aria-level={2} style={{ flex: 1 }}>
        {`${title} (${rows.length})`}
      </Text>
      {editor && <Button kind="secondary" title="+ Nieuw" onPress={() => router.navigate(editor)} />}
    </Row>
  );
  return (
    <ScreenList
      items={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderRow}
      header={header}
      empty={
        empty ? (
          <Text tone="muted" align="center" style={{ paddingVertical: 32 }}>
            {empty}
          </Text>
        ) : null
      }
      onRefresh={onRefresh}
    />
  );
}
