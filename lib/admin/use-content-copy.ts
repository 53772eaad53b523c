import { useState } from "react";
import { useBusy } from "@/lib/async/use-jobs";
import { trpc } from "@/lib/server/trpc";
import { type ContentCopy, type ContentItem, copyInputOf, copyOf, hasTitle, withArticle } from "./content-form";
import { useContentRemoval } from "./use-content-removal";
import { useFailureAlert, useNotice } from "./use-failure-alert";

/** The copy of an item that is edited above the list. Whatever arrives late only reaches the copy that asked for it. */
export function useContentCopy() {
  const [opened, setOpened] = useState({ isOpen: false, opening: 0, copy: copyOf() });
  const { isOpen, opening, copy } = opened;

  const changeOnly = (which: number, change: (now: typeof opened) => Partial<typeof opened>) =>
    setOpened((now) => (now.opening === which ? { ...now, ...change(now) } : now));
  const closeOnly = (which: number) => changeOnly(which, () => ({ isOpen: false }));

  const { content } = trpc.useUtils();
  const saved = { onSuccess: () => void content.invalidate() };
  const creation = trpc.content.create.useMutation(saved);
  const correction = trpc.content.update.useMutation(saved);
  const saving = useBusy();
  const removal = useContentRemoval();
  const notice = useNotice();

  function save() {
    if (!hasTitle(copy)) return notice(TITLE_MISSING);
    const input = copyInputOf(copy);
    const send = () =>
      copy.id === null ? creation.mutateAsync(input) : correction.mutateAsync({ id: copy.id, ...input });
    return saving.run(() =>
      send().then(
        () => closeOnly(opening),
        () => {},
      ),
    );
  }

  return {
    isOpen,
    copy,
    open: (item?: ContentItem) => setOpened({ isOpen: true, opening: opening + 1, copy: copyOf(item) }),
    close: () => closeOnly(opening),
    change: (changes: Partial<ContentCopy>) => changeOnly(opening, (now) => ({ copy: { ...now.copy, ...changes } })),
    save,
    remove: () => copy.id !== null && removal.remove(copy.id, () => closeOnly(opening)),
    isSaving: saving.busy || removal.isRemoving,
    ...useArticleWriter(copy, (article) => changeOnly(opening, (now) => ({ copy: withArticle(now.copy, article) }))),
  };
}

type Article = { titleAr?: string; contentAr?: string };

/** The server's AI writes on the topic that stands in the Arabic title. */
function useArticleWriter({ titleAr, category }: ContentCopy, onWritten: (article: Article) => void) {
  const notice = useNotice();
  const tellFailure = useFailureAlert();
  const { busy, run } = useBusy();
  const { mutateAsync } = trpc.admin.generateArticleFromHidayat.useMutation();

  function write() {
    const topic = titleAr.trim();
    if (!topic) return notice(TOPIC_MISSING);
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
