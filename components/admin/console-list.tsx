import type { ReactElement } from "react";
import { FailedNotice } from "@/components/ui/notices";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import { useBusy } from "@/lib/async/use-jobs";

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
  const { busy, run } = useBusy();
  const retry = () => run(async () => void (await query.refetch()));
  const nothing = rows ? (
    <Text tone="muted" align="center" style={{ paddingVertical: 32 }}>
      {empty}
    </Text>
  ) : (
    <FailedNotice title={hint} onRetry={retry} />
  );
  return (
    <ScreenList
      items={rows ?? (query.isLoading || busy ? undefined : [])}
      keyExtractor={(row) => String(keyOf(row))}
      renderItem={renderRow}
      header={header}
      empty={nothing}
      onRefresh={rows && query.refetch}
      gap={10}
    />
  );
}
