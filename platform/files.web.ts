import type { DownloadOptions } from "./files";

export type { DownloadOptions };

// A page has no cache directory; its twin holds the files in memory for as long as the page is open.
const files = new Map<string, Blob>();

/** What lies in the cache itself; a folder has its name alone. */
export const listCached = async () => [...new Set([...files.keys()].map((name) => name.split("/")[0]))];

export async function readCached(name: string, encoding: "utf8" | "base64" = "utf8"): Promise<string | null> {
  const file = files.get(name);
  if (!file) return null;
  const bytes = new Uint8Array(await new Response(file).arrayBuffer());
  if (encoding === "utf8") return new TextDecoder().decode(bytes);
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));
}

export async function writeCached(name: string, text: string) {
  files.set(name, new Blob([text]));
}

/** A folder is no more than the beginning of its files' names. */
export async function removeCached(name: string) {
  for (const file of files.keys()) if (file === name || file.startsWith(`${name}/`)) files.delete(file);
}

export async function moveCached(from: string, to: string) {
  const file = files.get(from);
  if (!file) throw new Error(`No cached file ${from}`);
  files.delete(from);
  files.set(to, file);
}

export async function contentAddress(name: string) {
  if (!files.has(name)) throw new Error(`No cached file ${name}`);
  return `content://com.veltari.app/cache/${name}`;
}

/** Every document saved in this run by its address, as Base64 text, for tests to read. */
export const savedDocuments = new Map<string, string>();
const savedAt = new Map<string, number>();

export async function saveDocument(name: string, base64: string): Promise<string> {
  const address = `file:///documents/${encodeURIComponent(name)}`;
  savedDocuments.set(address, base64);
  savedAt.set(address, Date.now());
  return address;
}

export async function removeSharedFiles(before = Date.now()) {
  for (const [address, time] of savedAt) if (time <= before) savedDocuments.delete(address);
}

export async function downloadToCache(
  url: string,
  name: string,
  options: DownloadOptions = {},
): Promise<number | null> {
  try {
    return await download(url, name, options);
  } catch (error) {
    if (options.signal?.aborted) return null;
    throw error;
  }
}

async function download(url: string, name: string, { signal, onProgress }: DownloadOptions) {
  const response = await fetch(url, { signal });
  if (!response.ok || !response.body) return response.status;

  const expected = Number(response.headers.get("content-length") ?? -1);
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let written = 0;
  const reader = response.body.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    parts.push(part.value);
    written += part.value.length;
    files.set(name, new Blob(parts));
    onProgress?.(written, expected);
  }
  return response.status;
}
