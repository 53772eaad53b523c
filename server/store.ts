import { mkdir, open, readFile, rename } from "node:fs/promises";
import path from "node:path";
import { createSerialQueue } from "@/lib/async/serial";

export type Store<T> = {
  records: T;
  /** True when there was no file to go on with. */
  isNew: boolean;
  /** Ends once what was changed in the records is on the disk. Check first, then change: nothing is undone. */
  save(): Promise<void>;
};

/** A store that lives as long as the process. */
export const memoryStore = <T>(records: T): Store<T> => ({
  records,
  isNew: true,
  save: async () => {},
});

/** A file's text, or null when there is no such file. */
export async function readText(file: string): Promise<string | null> {
  try {
    return await readFile(file, "utf8");
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === "ENOENT") return null;
    throw error;
  }
}

/** Writes a file for this user only. A crash leaves the old file or the new one, never half of one. */
export async function replaceFile(file: string, text: string) {
  await mkdir(path.dirname(file), { recursive: true, mode: 0o700 });
  const draft = `${file}.draft`;
  const handle = await open(draft, "w", 0o600);
  try {
    await handle.writeFile(text);
    await handle.sync();
  } finally {
    await handle.close();
  }
  await rename(draft, file);
}

/** The records in a stored text; parts that it lacks are as in the empty ones. Null when it holds something else. */
function parseRecords<T extends object>(text: string, empty: T): T | null {
  const names = Object.keys(empty) as (keyof T)[];
  try {
    const stored = JSON.parse(text);
    const records: T = { ...empty, ...stored };
    const isLikeEmpty = (name: keyof T) => Array.isArray(records[name]) === Array.isArray(empty[name]);
    return names.some((name) => name in stored) && names.every(isLikeEmpty) ? records : null;
  } catch {
    return null;
  }
}

/** Opens the file that holds all records. A file that can't be read is set aside, not overwritten. */
export async function openStore<T extends object>(
  file: string,
  empty: T,
  log: (line: string) => void,
): Promise<Store<T>> {
  let written = await readText(file);
  const stored = written === null ? null : parseRecords(written, empty);
  if (written !== null && !stored) {
    const aside = `${file}.broken-${new Date().toISOString().replaceAll(":", "-")}`;
    await rename(file, aside);
    written = null;
    log(`The stored data could not be read. It is kept as ${aside}, and the server starts afresh.`);
  }
  const records = stored ?? empty;

  const inTurn = createSerialQueue();
  let planned: Promise<void> | null = null;

  async function write() {
    planned = null;
    // Another server on the same folder, or a person's edit: writing over it would lose what it holds.
    if ((await readText(file)) !== written) {
      throw new Error(`${file} was changed by another program. Nothing more is saved until this server is restarted.`);
    }
    const text = JSON.stringify(records);
    await replaceFile(file, text);
    written = text;
  }

  return {
    records,
    isNew: !stored,
    save() {
      // One that hasn't begun takes the newest changes along.
      planned ??= inTurn(write);
      return planned;
    },
  };
}
