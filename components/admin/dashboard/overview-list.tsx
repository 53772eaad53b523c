/*
 * Gives the dashboard lists a shared frame around `ScreenList`: a heading with a count, an
 * optional button for a new row, and an optional text for an empty list. The query supplies both
 * the rows and the loading state, while refreshing is left to the function that the caller passes
 * in.
 */
import { type Href, router } from "expo-router";
import type { ReactElement } from "react";
import { Button } from "@/components/ui/button";
import { Row } from "@/components/ui/row";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import type { Asked } from "@/components/ui/with-answer";

type Props<T> = {
  title: string;
  /**
   * Handed on whole as `of`, beside its `data` as the items.
   */
  query: Asked<readonly T[]>;
  renderRow: (row: T) => ReactElement;
  /** Where a new one is made. */
  editor?: Href;
  /**
   * Left out, an empty list shows nothing below its header.
   */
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
  // Undefined until the query has data. An empty array is truthy, so the title goes from "Content"
  // to "Content (0)" once an empty answer is in, which tells "none" apart from "not known yet".
  const rows = query.data;
  const header = (
    <Row wrap>
      <Text size="heading" role="heading" aria-level={2} style={{ flex: 1 }}>
        {rows ? `${title} (${rows.length})` : title}
      </Text>
      {editor && <Button kind="secondary" title="+ Nieuw" onPress={() => router.navigate(editor)} />}
    </Row>
  );
  return (
    <ScreenList
      items={rows}
      of={query}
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
