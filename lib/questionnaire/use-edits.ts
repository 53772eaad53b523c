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
    edit: (changes: Partial<Form>) => setEdits((typed) => ({ ...typed, ...changes })),
    clear: () => setEdits({}),
  };
}
