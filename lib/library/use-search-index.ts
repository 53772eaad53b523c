import { useEffect, useState } from "react";
import { ALL_BOOKS, BOOK_IDS } from "./all-books";
import { chaptersToSearch, type SearchedChapter } from "./search";

/** The text of all built-in books: undefined until the last one has been read. */
export function useSearchIndex() {
  const [chapters, setChapters] = useState<SearchedChapter[]>();
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt reads anew.
  useEffect(() => {
    let isOpen = true;
    readAll(() => isOpen).then(
      (all) => isOpen && setChapters(all),
      () => isOpen && setFailed(true),
    );
    return () => {
      isOpen = false;
    };
  }, [attempt]);

  const retry = () => {
    setFailed(false);
    setAttempt((count) => count + 1);
  };
  return { chapters, failed, retry };
}

/** One book after another, so that whoever types meanwhile isn't held up. */
async function readAll(isWanted: () => boolean) {
  const all: SearchedChapter[] = [];
  for (const id of BOOK_IDS) {
    if (!isWanted()) break;
    const book = await ALL_BOOKS[id].load();
    if (book) all.push(...chaptersToSearch(book));
    await new Promise((resume) => setTimeout(resume, 0));
  }
  return all;
}
