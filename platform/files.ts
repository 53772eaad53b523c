import { File, Paths } from "expo-file-system";

export type DownloadOptions = {
  signal?: AbortSignal;
  /** Bytes written so far, and bytes expected: 0 or less when the server doesn't say. */
  onProgress?: (written: number, expected: number) => void;
};

const cached = (name: string) => new File(Paths.cache, name);

export const listCached = async () => Paths.cache.list().map((entry) => entry.name);

export async function removeCached(name: string) {
  const file = cached(name);
  if (file.exists) file.delete();
}

export const moveCached = (from: string, to: string) => cached(from).move(cached(to), { overwrite: true });

/** The address under which another app may read a cached file. */
export const contentAddress = async (name: string) => cached(name).contentUri;

/** Writes a file of the user's own, given as Base64 text, over an earlier one of that name. Gives its address. */
export async function saveDocument(name: string, base64: string): Promise<string> {
  const file = new File(Paths.document, name);
  file.write(base64, { encoding: "base64" });
  return file.uri;
}

/** Downloads an address into the cache. Gives the HTTP status, or null when it was cancelled. */
export function downloadToCache(url: string, name: string, { signal, onProgress }: DownloadOptions) {
  return new Promise<number | null>((resolve, reject) => {
    // The platform may leave a cancelled download without an answer.
    signal?.addEventListener("abort", () => resolve(null));

    File.createDownloadTask(url, cached(name), {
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
