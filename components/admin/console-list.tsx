import type { ReactElement } from "react";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import { LoadHint } from "./load-hint";

type Props<T> = {
  /** Where the rows come from, such as `trpc.admin.users.useQuery()`. */
  query: { isLoading: boolean; refetch: () => Promise<unknown> };
  /** Those that the search lets through; undefined until they are known. */
  rows?: readonly T[];
  keyOf: (row: T) => string | number;
  renderRow: (row: T) => ReactElement;
  /** The search and whatever else narrows the rows. */
  header: ReactElement;
  /** For who may not see them. */
  hint: string;
  empty: string;
};

/** A long list of the console, below what searches it. */
export function ConsoleList<T>({ query, rows, keyOf, renderRow, header, hint, empty }: Props<T>) {
  const nothing = rows ? (
    <Text tone="muted" align="center" style={{ paddingVertical: 32 }}>
      {empty}
    </Text>
  ) : (
    <LoadHint text={hint} />
  );
  return (
    <ScreenList
      items={rows ?? (query.isLoading ? undefined : [])}
      keyExtractor={(row) => String(keyOf(row))}
      renderItem={renderRow}
      header={header}
      empty={nothing}
      onRefresh={rows && query.refetch}
      gap={10}
    />
  );
}
