import { getApiBaseUrl } from "@/lib/server/address";
import { isRecord } from "@/lib/store/records";
import { readCached, removeCached, writeCached } from "@/platform/files";
import type { MorphologyFile } from "./morphology";
import { fetchJsonWithTimeout } from "./text-service";

const MORPHOLOGY_CACHE_DIR = "quran-morphology-v1";

const hasWords = (value: unknown): value is MorphologyFile => isRecord(value) && Object.keys(value).length > 0;

/** What the phone kept. A text that was cut short stays until the next download writes over it. */
async function readKept(file: string): Promise<MorphologyFile | null> {
  const text = await readCached(file).catch(() => null);
  if (!text) return null;
  try {
    const kept: unknown = JSON.parse(text);
    if (hasWords(kept)) return kept;
  } catch {
    return null;
  }
  await removeCached(file).catch(() => {});
  return null;
}

/** The grammar of a surah's words, asked of our server once; null when it can't be had now. */
export async function loadMorphologyForSurah(surah: number): Promise<MorphologyFile | null> {
  const file = `${MORPHOLOGY_CACHE_DIR}/${surah}.json`;
  const kept = await readKept(file);
  if (kept) return kept;

  const found = await fetchJsonWithTimeout(`${getApiBaseUrl()}/downloads/morphology/${surah}.json`).catch(() => null);
  if (!hasWords(found)) return null;
  writeCached(file, JSON.stringify(found)).catch(() => {});
  return found;
}
