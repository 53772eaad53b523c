import { Directory, File, Paths } from "expo-file-system";

export type DownloadOptions = {
  signal?: AbortSignal;
  /** Bytes written so far, and bytes expected: 0 or less when the server doesn't say. */
  onProgress?: (written: number, expected: number) => void;
};

/** Files of the cache are named by their path in it: "quran-fonts/p1.woff2". */
const cached = (name: string) => new File(Paths.cache, ...name.split("/"));

/** The same for what is about to be written: its folder is made when it is missing. */
function placeFor(name: string): File {
  const file = cached(name);
  file.parentDirectory.create({ intermediates: true, idempotent: true });
  return file;
}

/** What lies in the cache itself, folders among it. */
export const listCached = async () => Paths.cache.list().map((entry) => entry.name);

/** Removes a file, or a folder with all that is in it. */
export async function removeCached(name: string) {
  const { exists, isDirectory } = Paths.info(cached(name).uri);
  if (!exists) return;
  if (isDirectory) new Directory(Paths.cache, ...name.split("/")).delete();
  else cached(name).delete();
}

/** Gives a file as text, or byte by byte as Base64 text; null when there is none. */
export async function readCached(name: string, encoding: "utf8" | "base64" = "utf8"): Promise<string | null> {
  const file = cached(name);
  if (!file.exists) return null;
  return encoding === "base64" ? file.base64() : file.text();
}

export async function writeCached(name: string, text: string) {
  placeFor(name).write(text);
}

export const moveCached = (from: string, to: string) => cached(from).move(placeFor(to), { overwrite: true });

/** The address under which another app may read a cached file. */
export const contentAddress = async (name: string) => cached(name).contentUri;

/** Writes a file of the user's own, given as Base64 text, over an earlier one of that name. Gives its address. */
export async function saveDocument(name: string, base64: string): Promise<string> {
  const file = new File(Paths.document, name);
  file.write(base64, { encoding: "base64" });
  return file.uri;
}

/** Where the phone's own facilities leave the pages that were printed, and copies of what the user picked. */
const HANDED_OVER = ["Print", "ImagePicker", "DocumentPicker"].map((name) => new Directory(Paths.cache, name));

/** Removes what was shared, or given to the app, before that moment: documents, pages and pictures. */
export async function removeSharedFiles(before = Date.now()) {
  const contents = (folder: Directory) => (folder.exists ? folder.list() : []);
  const documents = contents(Paths.document).filter(({ name }) => /\.(docx|pdf)$/.test(name));
  for (const entry of [...documents, ...HANDED_OVER.flatMap(contents)]) {
    if (entry instanceof File && (entry.modificationTime ?? 0) <= before) entry.delete();
  }
}

/** Downloads an address into the cache. Gives the HTTP status, or null when it was cancelled. */
export function downloadToCache(url: string, name: string, { signal, onProgress }: DownloadOptions = {}) {
  return new Promise<number | null>((resolve, reject) => {
    // The platform may leave a cancelled download without an answer.
    signal?.addEventListener("abort", () => resolve(null));

    File.createDownloadTask(url, placeFor(name), {
      signal,
      onProgress: ({ bytesWritten, totalBytes }) => onProgress?.(bytesWritten, totalBytes),
    })
      .downloadAsync()
      .then(() => resolve(200))
      .catch((error) => {
        const status = /HTTP (\d{3})/.exec(String(error))?.[1];
        if (status) resolve(Number(status));
        else reject(error);
      });
  });
}
