import { useState } from "react";

/** For the query of a record that gets edited: asked at each opening, and an answer to an earlier opening is dropped. */
export const READ_ANEW = { refetchOnMount: "always", trpc: { abortOnUnmount: true } } as const;

type Reading<Stored> = {
  data: Stored | null | undefined;
  isSuccess: boolean;
  isFetchedAfterMount: boolean;
  isFetching: boolean;
};

type Options<Stored, Form> = {
  /** The answer to a query with `READ_ANEW`. */
  reading: Reading<Stored>;
  /** Without a record, the form of a new one. */
  formOf: (stored?: Stored) => Form;
  isNew?: boolean;
};

/**
 * The form of a record that is saved whole. What the phone knew of it may be older than a colleague's change, and would
 * be written over that: so the form can be saved only once the record has been read since the screen opened.
 */
export function useRecordForm<Stored, Form>({ reading, formOf, isNew = false }: Options<Stored, Form>) {
  const [form, setForm] = useState(() => formOf());
  const [filledFrom, setFilledFrom] = useState<Stored | null>(null);

  const { isSuccess, isFetchedAfterMount, isFetching } = reading;
  const stored = isSuccess && isFetchedAfterMount ? (reading.data ?? null) : null;
  if (stored !== null && stored !== filledFrom) {
    setFilledFrom(stored);
    setForm(formOf(stored));
  }

  const canSave = isNew || filledFrom !== null;
  return {
    form,
    change: (changes: Partial<Form>) => setForm((now) => ({ ...now, ...changes })),
    canSave,
    hasFailed: !canSave && isFetchedAfterMount && !isFetching,
  };
}
