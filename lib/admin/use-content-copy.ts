/*
 * Runs the small editor of the content list: it reads an item or starts a new one, saves it,
 * deletes it, and can have its Arabic text written by the server's AI. `useRecordForm` holds the
 * form and gets `send` for saving. A written article comes back through `change`, so it lands in
 * the form like something typed, and this hook sends it on only with a save.
 */
import { useBusy } from "@/lib/async/use-jobs";
import { trpc } from "@/lib/server/trpc";
import { type ContentCopy, copyInputOf, copyOf, hasTitle } from "./content-form";
import { useContentRemoval } from "./use-content-removal";
import { useFailureAlert, useNotice } from "./use-failure-alert";
import { READ_ANEW, useRecordForm } from "./use-record-form";

/** What of an item is edited above the list; without an id, of a new one. `close` follows a save and a deletion. */
export function useContentCopy(id: number | null, close: () => void) {
  const isNew = id === null;
  // The 0 merely satisfies the type: with a null id the query is disabled.
  const reading = trpc.content.get.useQuery({ id: id ?? 0 }, { enabled: !isNew, ...READ_ANEW });
  const { content } = trpc.useUtils();
  const saved = { onSuccess: () => void content.invalidate() };
  const creation = trpc.content.create.useMutation(saved);
  const correction = trpc.content.update.useMutation(saved);
  const removal = useContentRemoval();
  const notice = useNotice();

  async function send(copy: ContentCopy) {
    await (isNew ? creation.mutateAsync(copyInputOf(copy)) : correction.mutateAsync({ id, ...copy }));
    // A failed call throws before this line, so the editor stays open with what was typed.
    close();
  }

  const record = useRecordForm({ reading, formOf: copyOf, isNew, send });
  const { form, change } = record;
  return {
    ...record,
    // Stands after the spread of `record` and so replaces its `save`: without a title, the user
    // gets a notice and nothing is sent.
    save: () => (hasTitle(form) ? record.save() : notice(TITLE_MISSING)),
    // A new item isn't on the server yet, so this gives false without asking for confirmation.
    remove: () => !isNew && removal.remove(id, close),
    isSaving: record.isSaving || removal.isRemoving,
    ...useArticleWriter(form, ({ titleAr, contentAr }) =>
      change({ ...(titleAr && { titleAr }), ...(contentAr && { contentAr }) }),
    ),
  };
}

/**
 * Either text may be missing or empty; the form then keeps the one it has.
 */
type Article = { titleAr?: string; contentAr?: string };

/** The server's AI writes on the topic that stands in the Arabic title. */
function useArticleWriter({ titleAr, category }: ContentCopy, onWritten: (article: Article) => void) {
  const notice = useNotice();
  const tellFailure = useFailureAlert();
  const { busy, run } = useBusy();
  const { mutateAsync } = trpc.admin.generateArticleFromHidayat.useMutation();

  function write() {
    // Trimmed first, so a title of spaces counts as no topic.
    const topic = titleAr.trim();
    if (!topic) return notice(TOPIC_MISSING);
    // The category goes along only if one is chosen. A failed call becomes an alert here, so it
    // doesn't reject the promise that `run` gets.
    return run(() =>
      mutateAsync({ topic, ...(category && { category }) }).then(onWritten, (error) => tellFailure(error, NOT_WRITTEN)),
    );
  }
  return { write, isWriting: busy };
}

const TITLE_MISSING = ["Vul minstens één titel in.", "Enter at least one title.", "أدخل عنوانًا على الأقل."] as const;

const TOPIC_MISSING = [
  "Vul eerst het onderwerp in bij «Titel (Arabisch)» en tik dan op Genereren.",
  "Enter the topic in the “Title (Arabic)” field first, then tap Generate.",
  "اكتب الموضوع في حقل «العنوان (عربي)» أولاً، ثم اضغط توليد.",
] as const;

const NOT_WRITTEN = ["Artikel genereren mislukt.", "Could not generate the article.", "تعذّر توليد المقال."] as const;
