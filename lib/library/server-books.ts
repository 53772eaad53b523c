import type { Book, BookIndexEntry } from "@/data/books/types";
import { authedFetch } from "@/lib/server/requests";
import { parseStored, recordsIn } from "@/lib/store/records";
import { getItem, setItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";

const INDEX_KEY = "@server_book_index";
const bookKey = (id: number) => `@server_book_${id}` as const;

const readCopy = async <T>(key: StoreKey) => parseStored<T>(await getItem(key).catch(() => null));

/** The server's answer, kept for when it can't be reached; then the copy of the last one. Null without either. */
async function readThrough<T>(path: string, key: StoreKey, read: (answer: unknown) => T): Promise<T | null> {
  try {
    const response = await authedFetch(path);
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    const answer = read(await response.json());
    // A full phone costs the copy alone.
    setItem(key, JSON.stringify(answer)).catch(() => {});
    return answer;
  } catch {
    return readCopy<T>(key);
  }
}

/** The books that the server has beside the built-in ones; none when it was never reached. */
export async function fetchServerBookIndex(): Promise<BookIndexEntry[]> {
  return recordsIn(await readThrough("/api/library/index", INDEX_KEY, recordsIn));
}

export const fetchServerBook = (id: number): Promise<Book | null> =>
  readThrough(`/api/library/book/${id}`, bookKey(id), (answer) => answer as Book);

/** The book as it was when it was last read; at once, however slow the server is. */
export const readKeptBook = (id: number) => readCopy<Book>(bookKey(id));
