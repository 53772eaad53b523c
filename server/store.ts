import { mkdir, open, readFile, rename, stat } from "node:fs/promises";
import path from "node:path";
import { createSerialQueue } from "@/lib/async/serial";

export type Store<T> = {
  records: T;
  /** True when there was no file to go on with. */
  isNew: boolean;
  /** Changes the records and ends once the change is on the disk. Check first, then change: nothing is undone. */
  change<R>(work: (records: T) => R): Promise<R>;
};

/** A store that lives as long as the process. */
export const memoryStore = <T>(records: T): Store<T> => ({
  records,
  isNew: true,
  change: async (work) => work(records),
});

const isMissing = (error: unknown) => (error as NodeJS.ErrnoException).code === "ENOENT";

/** Names the very file that lies there now, or null. */
async function identify(file: string) {
  try {
    const { ino, mtimeMs, size } = await stat(file);
    return `${ino} ${mtimeMs} ${size}`;
  } catch (error) {
    if (isMissing(error)) return null;
    throw error;
  }
}

/** A crash leaves the old file or the new one, never half of one. */
async function replaceFile(file: string, text: string) {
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

function parseRecords<T extends object>(text: string, empty: T): T | null {
  try {
    const value = JSON.parse(text);
    const isWhole =
      value !== null &&
      typeof value === "object" &&
      Object.entries(empty).every(
        ([name, part]) => !(name in value) || Array.isArray(value[name]) === Array.isArray(part),
      );
    return isWhole ? { ...empty, ...value } : null;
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
  await mkdir(path.dirname(file), { recursive: true, mode: 0o700 });
  let current = await identify(file);
  let records = empty;
  if (current) {
    const stored = parseRecords(await readFile(file, "utf8"), empty);
    if (stored) records = stored;
    else {
      const aside = `${file}.broken-${new Date().toISOString().replaceAll(":", "-")}`;
      await rename(file, aside);
      log(`The stored data could not be read. It is kept as ${aside}, and the server starts afresh.`);
      current = null;
    }
  }

  const inTurn = createSerialQueue();
  let planned: Promise<void> | null = null;

  async function save() {
    planned = null;
    // Another server on the same folder, or a person's edit: writing over it would lose what it holds.
    if ((await identify(file)) !== current) {
      throw new Error(`${file} was changed by another program. Nothing more is saved until this server is restarted.`);
    }
    await replaceFile(file, JSON.stringify(records));
    current = await identify(file);
  }

  return {
    records,
    isNew: current === null,
    async change(work) {
      const result = work(records);
      // A save that hasn't begun takes this change along.
      planned ??= inTurn(save);
      await planned;
      return result;
    },
  };
}
