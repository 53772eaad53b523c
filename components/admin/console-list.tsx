import type { ReactElement } from "react";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import { type Asked, NoAnswer } from "@/components/ui/with-answer";

type Props<T> = {
  /** Where the rows come from, such as `trpc.admin.users.useQuery()`. */
  of: Asked | Asked[];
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
export function ConsoleList<T>({ of, rows, keyOf, renderRow, header, hint, empty }: Props<T>) {
  const refresh = () => Promise.all([of].flat().map(({ refetch }) => refetch()));
  const nothing = rows ? (
    <Text tone="muted" align="center" style={{ paddingVertical: 32 }}>
      {empty}
    </Text>
  ) : (
    <NoAnswer of={of} failure={hint} />
  );
  return (
    <ScreenList
      items={rows ?? []}
      keyExtractor={(row) => String(keyOf(row))}
      renderItem={renderRow}
      header={header}
      empty={nothing}
      onRefresh={rows && refresh}
      gap={10}
    />
  );
}
