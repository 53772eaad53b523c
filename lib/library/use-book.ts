/*
 * Serves a book by its number from the built-in table, or else from the device's kept copy and
 * then the server. The effect does nothing for a built-in book.
 */
import { useEffect, useState } from "react";
import type { Book } from "@/data/books/types";
import { createLargeContent, useLargeContent } from "@/lib/store/large-content";
import { ALL_BOOKS } from "./all-books";
import { fetchServerBook, readKeptBook } from "./server-books";

const NO_BOOK = createLargeContent<Book | null>(async () => null);

/** A built-in book, or else the server's: undefined while it is on its way, null when there is none. */
export function useBook(id: number) {
  const builtIn = ALL_BOOKS[id];
  const { value, failed, retry } = useLargeContent(builtIn ?? NO_BOOK);
  const [fetched, setFetched] = useState<Book | null>();

  useEffect(() => {
    if (builtIn) return;
    let isAwaited = true;
    // The kept copy fills the wait; a missing one changes nothing, so the book stays undefined
    // until the server's answer.
    readKeptBook(id).then((copy) => isAwaited && copy && setFetched(copy));
    const find = Number.isNaN(id) ? Promise.resolve(null) : fetchServerBook(id);
    find.then((book) => {
      if (isAwaited) setFetched(book);
      // A kept copy that is read after the server's answer can no longer replace it.
      isAwaited = false;
    });
    return () => {
      isAwaited = false;
    };
  }, [builtIn, id]);

  return { book: builtIn ? value : fetched, failed, retry };
}
