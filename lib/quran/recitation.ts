import { withTimeout } from "@/lib/async/with-timeout";
import { type LoadedSound, loadSound } from "@/platform/sound";
import { loadMushafPage, type MushafAyah } from "./mushaf-page";
import { TOTAL_PAGES } from "./tables";
import { fetchJsonWithTimeout, QURAN_API_BASE, QURAN_AUDIO_BASE } from "./text-service";
import { verseKeyOf } from "./verses";

const RECITATION_ID = 7;
/** As many verses in a row that don't sound mean that there is no connection. */
const MOST_FAILURES = 5;
/** A sound that takes longer to come can't be had. */
const SOUND_LIMIT_MS = 15_000;

/** The verses being recited. Every step makes another one, so that what was begun for an earlier one comes too late. */
type RecitationQueue = { page: number; ayahs: MushafAyah[]; index: number };

export type RecitedVerse = { page: number; verseKey: string };

/** What the screen shows: whether it plays, and the verse to mark, which stays marked during a pause. */
export type Recited = { isPlaying: boolean; verse: RecitedVerse | null };

export const NOTHING_RECITED: Recited = { isPlaying: false, verse: null };

/** The book that is read from. */
export type OpenMushaf = {
  page: () => number;
  /** The verses of a page, when it is there already. */
  ayahsOf: (page: number) => MushafAyah[] | undefined;
  /** Turns to the page, unless the reader is busy with the one in front. */
  follow: (page: number) => void;
};

type Listeners = { onChange: (recited: Recited) => void; onGiveUp: () => void };

type AudioAnswer = { audio_files?: { url?: string }[] };

async function fetchAyahAudioUrl(verseKey: string): Promise<string | null> {
  try {
    const address = `${QURAN_API_BASE}/recitations/${RECITATION_ID}/by_ayah/${verseKey}`;
    const { audio_files: files } = await fetchJsonWithTimeout<AudioAnswer>(address);
    const url = files?.[0]?.url;
    return url ? QURAN_AUDIO_BASE + url : null;
  } catch {
    return null;
  }
}

/**
 * Recites verse after verse, page after page. Whatever waited goes on only when the recitation is still on, the queue is
 * the same one, and nobody has pressed or moved on meanwhile (`generation`).
 */
export function createRecitation(mushaf: OpenMushaf, { onChange, onGiveUp }: Listeners) {
  let isActive = false;
  let queue: RecitationQueue | null = null;
  let sound: LoadedSound | null = null;
  let verse: RecitedVerse | null = null;
  let failures = 0;
  let generation = 0;

  const tell = () => onChange({ isPlaying: isActive, verse });

  /** Asked after a wait: whether what was begun now still counts. */
  function begin(item: RecitationQueue) {
    const begun = generation;
    return () => isActive && queue === item && generation === begun;
  }

  function dropSound() {
    sound?.stop();
    sound = null;
  }

  function stopRecitation() {
    generation++;
    failures = 0;
    isActive = false;
    queue = null;
    verse = null;
    dropSound();
    tell();
  }

  function play(next: RecitationQueue) {
    queue = next;
    generation++;
    playCurrentQueueItem();
  }

  async function playCurrentQueueItem() {
    const item = queue;
    if (!item || !isActive) return;
    const isCurrent = begin(item);
    const { surahNumber, numberInSurah } = item.ayahs[item.index];
    const verseKey = verseKeyOf(surahNumber, numberInSurah);

    const url = await fetchAyahAudioUrl(verseKey);
    if (!isCurrent()) return;
    const started = url ? await start(url, item, isCurrent) : null;
    if (!isCurrent()) return started?.stop();
    if (!started) return failAndAdvance(item);

    sound = started;
    failures = 0;
    verse = { page: item.page, verseKey };
    tell();
  }

  /** The sound of a verse, already to be heard; null when it can't be. */
  async function start(url: string, item: RecitationQueue, isCurrent: () => boolean): Promise<LoadedSound | null> {
    let started: LoadedSound | null = null;
    const loading = loadSound(url, {
      onEnd: () => advanceToNext(item),
      onError: () => {
        if (isActive && queue === item && sound === started) failAndAdvance(item);
      },
      onLost: () => {
        if (isCurrent() || (isActive && queue === item && sound === started)) interrupt();
      },
    });
    try {
      started = await withTimeout(loading, SOUND_LIMIT_MS);
      if (isCurrent()) await started.play();
      return started;
    } catch {
      // It may still come.
      loading.then((late) => late.stop()).catch(() => {});
      return null;
    }
  }

  function advanceToNext(item: RecitationQueue) {
    if (queue !== item || !isActive) return;
    dropSound();
    const { page, ayahs, index } = item;
    if (index + 1 < ayahs.length) play({ page, ayahs, index: index + 1 });
    else if (page < TOTAL_PAGES) advanceToNextPage(item, page + 1);
    else stopRecitation();
  }

  async function advanceToNextPage(item: RecitationQueue, page: number) {
    const isCurrent = begin(item);
    let ayahs = mushaf.ayahsOf(page);
    if (!ayahs?.length) ayahs = (await loadMushafPage(page)).ayahs;
    if (!isCurrent()) return;
    if (ayahs.length === 0) return stopRecitation();
    mushaf.follow(page);
    play({ page, ayahs, index: 0 });
  }

  function failAndAdvance(item: RecitationQueue) {
    failures++;
    if (failures < MOST_FAILURES) return advanceToNext(item);
    stopRecitation();
    onGiveUp();
  }

  function pause() {
    isActive = false;
    sound?.pause();
    tell();
  }

  /** Keeps the verse, which is said again when the reader wants to go on. */
  function interrupt() {
    generation++;
    dropSound();
    pause();
  }

  /** Goes on within the verse, or says it again when its sound can't go on. */
  async function resume(item: RecitationQueue) {
    const paused = sound;
    const isCurrent = begin(item);
    try {
      await paused?.play();
    } catch {
      if (!isCurrent()) return;
      dropSound();
    }
    if (!sound && isCurrent()) playCurrentQueueItem();
  }

  function startAtOpenPage() {
    const page = mushaf.page();
    const ayahs = mushaf.ayahsOf(page);
    if (!ayahs?.length) return stopRecitation();
    queue = null;
    verse = null;
    failures = 0;
    dropSound();
    tell();
    play({ page, ayahs, index: 0 });
  }

  /** Begins with the first verse of the open page, pauses, or goes on. */
  function toggleRecitation() {
    generation++;
    if (isActive) return pause();
    isActive = true;
    if (queue?.page !== mushaf.page()) return startAtOpenPage();
    tell();
    resume(queue);
  }

  return { toggleRecitation, stopRecitation };
}
