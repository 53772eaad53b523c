import { useState } from "react";

/**
 * What is typed into a form about something that exists already. Only that is kept, and laid over what stands there at
 * any moment: the rest may change elsewhere while the form is open.
 */
export function useEdits<Form extends object>(current: Form) {
  const [edits, setEdits] = useState<Partial<Form>>({});
  return {
    /** What the fields show. */
    form: { ...current, ...edits },
    /** What is to be saved. */
    edits,
    /** Whoever puts back what stands there has changed nothing. */
    edit: (changes: Partial<Form>) => setEdits((typed) => without({ ...typed, ...changes }, current)),
    /** Once it is saved or given up. What was typed since stays. */
    clear: (saved: Partial<Form> = edits) => setEdits((typed) => without(typed, saved)),
  };
}

const without = <Form extends object>(typed: Partial<Form>, known: Partial<Form>) =>
  Object.fromEntries(
    Object.entries(typed).filter(([name, value]) => value !== known[name as keyof Form]),
  ) as Partial<Form>;
