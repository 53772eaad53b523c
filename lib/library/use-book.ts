import { useEffect, useState } from "react";
import type { Book } from "@/data/books/types";
import { createLargeContent, useLargeContent } from "@/lib/store/large-content";
import { ALL_BOOKS } from "./all-books";
import { fetchServerBook } from "./server-books";

const NO_BOOK = createLargeContent<Book | null>(async () => null);

/** A built-in book, or else the server's: undefined while it is on its way, null when there is none. */
export function useBook(id: number) {
  const builtIn = ALL_BOOKS[id];
  const { value, failed, retry } = useLargeContent(builtIn ?? NO_BOOK);
  const [fetched, setFetched] = useState<Book | null>();

  useEffect(() => {
    if (builtIn) return;
    let isCurrent = true;
    const find = Number.isNaN(id) ? Promise.resolve(null) : fetchServerBook(id);
    find.then((book) => isCurrent && setFetched(book));
    return () => {
      isCurrent = false;
    };
  }, [builtIn, id]);

  return { book: builtIn ? value : fetched, failed, retry };
}
