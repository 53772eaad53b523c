import { useRef, useState } from "react";
import { useBusy } from "@/lib/async/use-jobs";
import { useEdits } from "@/lib/questionnaire/use-edits";

/** For the query of a record that gets edited: asked at each opening, and an answer to an earlier opening is dropped. */
export const READ_ANEW = { refetchOnMount: "always", trpc: { abortOnUnmount: true } } as const;

type Reading<Stored> = {
  data: Stored | null | undefined;
  isSuccess: boolean;
  isFetchedAfterMount: boolean;
  isFetching: boolean;
  refetch: (options?: { throwOnError?: boolean }) => Promise<{ data: Stored | null | undefined }>;
};

/** Fields that were changed here and, to something else, by somebody else too. */
export type Clash<Form> = { names: (keyof Form)[]; latest: Form };

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const namesIn = <Form extends object>(form: Form) => Object.keys(form) as (keyof Form)[];

const pick = <Form>(form: Form, names: (keyof Form)[]) =>
  Object.fromEntries(names.map((name) => [name, form[name]])) as Partial<Form>;

/** What was changed here since the form knew the record, laid over the record as it stands now. */
export function layOver<Form extends object>(known: Form, edited: Form, latest: Form) {
  const isChanged = (form: Form, name: keyof Form) => !isSame(form[name], known[name]);
  const changed = namesIn(edited).filter((name) => isChanged(edited, name));
  const clashing = changed.filter((name) => isChanged(latest, name) && !isSame(edited[name], latest[name]));
  return { whole: { ...latest, ...pick(edited, changed) }, clashing };
}

type Options<Stored, Form> = {
  /** The answer to a query with `READ_ANEW`. */
  reading: Reading<Stored>;
  /** Without a record, the form of a new one. */
  formOf: (stored?: Stored) => Form;
  isNew: boolean;
  /** Sends the whole form, and does what follows. */
  send: (form: Form) => Promise<void>;
  onFailure?: (error: unknown) => void;
};

/**
 * The form of a record that is saved whole, and that a colleague may edit at the same time. It is filled once, when it
 * opens. A save reads the record again and changes in it what was changed here; where both changed the same field, the
 * user chooses first.
 */
export function useRecordForm<Stored, Form extends object>(options: Options<Stored, Form>) {
  const { reading, formOf, isNew, send, onFailure } = options;
  /** The record as the user knows it: when the form opened, or at their last choice. */
  const [known, setKnown] = useState<Form | null>(null);
  const [empty] = useState(() => formOf());
  const { form, edit, clear } = useEdits(known ?? empty);
  const [clash, setClash] = useState<Clash<Form> | null>(null);
  /** The form as it was last sent, until an answer has come. */
  const sent = useRef<Form | null>(null);
  const saving = useBusy();

  const { data, isSuccess, isFetchedAfterMount, isFetching, refetch } = reading;
  if (!known && data && isSuccess && isFetchedAfterMount) setKnown(formOf(data));

  async function layOverLatest(edited: Form, since: Form): Promise<Form | null> {
    const { data: stored } = await refetch({ throwOnError: true });
    if (!stored) throw new Error("the record has gone");
    const latest = formOf(stored);
    // What stands there as it was sent from here is known to the user, though no answer said that it was saved.
    const typed = sent.current ?? since;
    const ours = namesIn(latest).filter((name) => isSame(latest[name], typed[name]));
    const known = { ...since, ...pick(latest, ours) };
    setKnown(known);
    const { whole, clashing } = layOver(known, edited, latest);
    if (clashing.length === 0) return whole;
    setClash({ names: clashing, latest });
    return null;
  }

  async function store(edited: Form, since: Form | null) {
    const whole = since ? await layOverLatest(edited, since) : edited;
    if (!whole) return;
    sent.current = edited;
    await send(whole);
    sent.current = null;
    if (!since) return;
    // The form may stay open, with what was typed meanwhile.
    setKnown(whole);
    clear(edited);
  }

  const submit = (edited: Form, since: Form | null) =>
    saving.run(() => store(edited, since).catch((error) => onFailure?.(error)));

  /** Goes on with the save, once the user has said what each field is to hold. */
  function choose(chosen: Partial<Form>) {
    if (!clash || !known) return;
    const edited = { ...form, ...chosen };
    const since = { ...known, ...pick(clash.latest, clash.names) };
    edit(chosen);
    setKnown(since);
    setClash(null);
    submit(edited, since);
  }

  const canSave = isNew || known !== null;
  return {
    isNew,
    form,
    change: edit,
    canSave,
    hasFailed: !canSave && isFetchedAfterMount && !isFetching,
    readAgain: () => void refetch(),
    save: () => submit(form, known),
    isSaving: saving.busy,
    clash,
    choose,
    dismissClash: () => setClash(null),
  };
}
