/*
 * Finds a newer release, offers it in an alert, downloads its package to the cache and starts the
 * phone's installer; in a build for another channel, a check the user asked for opens the store
 * page instead. A successful check puts the release in `pendingRelease`, which the download reads,
 * so a check has to come first. Progress and errors go into one shared state that screens can
 * watch. Its `isChecking` and `isDownloading` flags also serve as locks, and are set before the
 * first await.
 */
import { DISTRIBUTION_CHANNEL, INSTALLED_VERSION } from "@/constants/build";
import { withAbort } from "@/lib/async/abort";
import { type Language, tx } from "@/lib/i18n/tx";
import { getApiBaseUrl } from "@/lib/server/address";
import { createSharedState, useSharedState } from "@/lib/store/shared-state";
import { startActivity } from "@/platform/activity-launcher";
import { showAlert } from "@/platform/alert";
import { contentAddress, downloadToCache, listCached, moveCached, removeCached } from "@/platform/files";
import { openStoreListing } from "./store-listing";
import { evaluateLatest, isLeftover, type LatestReleaseInfo, packageFile, partialFile } from "./versions";

export const UPDATER_ENABLED = DISTRIBUTION_CHANNEL === "github";

const MANIFEST_LIMIT_MS = 10_000;
/**
 * Longest silence between two progress reports, not the length of the whole download.
 */
const STALL_LIMIT_MS = 60_000;
const GRANT_READ_ACCESS = 1;

export type UpdaterState = {
  isChecking: boolean;
  isDownloading: boolean;
  isUpdateAvailable: boolean;
  currentVersion: string;
  lastChecked: Date | null;
  /** 0 to 1, in steps of a percent. */
  downloadProgress: number;
  error: string | null;
};

const updater = createSharedState<UpdaterState>({
  isChecking: false,
  isDownloading: false,
  isUpdateAvailable: false,
  currentVersion: INSTALLED_VERSION,
  lastChecked: null,
  downloadProgress: 0,
  error: null,
});
/**
 * Replaced by each check that succeeds, with null when nothing newer is offered; a failed check
 * leaves the earlier offer in place.
 */
let pendingRelease: LatestReleaseInfo | null = null;
let language: Language = "ar";

export const getUpdaterState = updater.get;
export const useUpdaterState = () => useSharedState(updater);

const change = (changes: Partial<UpdaterState>) => updater.set({ ...updater.get(), ...changes });

export function setUpdaterLanguage(next: Language) {
  language = next;
}

const say = (nl: string, en: string, ar: string) => tx(language, nl, en, ar);
/**
 * An Error with an empty message also falls back to `otherwise`.
 */
const messageOf = (error: unknown, otherwise: string) => (error instanceof Error && error.message) || otherwise;

/** Looks for a newer release and offers it. A silent check says nothing when there is none. */
export async function checkForUpdate(silent = false) {
  if (!UPDATER_ENABLED) {
    if (!silent) await openPlayStoreListing();
    return;
  }
  if (getUpdaterState().isChecking) return;
  change({ isChecking: true, error: null });

  try {
    pendingRelease = evaluateLatest(await fetchManifest(), INSTALLED_VERSION);
    change({ isChecking: false, isUpdateAvailable: pendingRelease !== null, lastChecked: new Date(), error: null });
  } catch (error) {
    console.warn("[updates] check failed:", error);
    // `error` stays null, so a failed check shows up in the warning and, unless silent, in an
    // alert, but not in the state.
    change({ isChecking: false, lastChecked: new Date(), error: null });
    if (!silent) {
      sayNothingFound(
        say(
          "Er is momenteel geen nieuwe versie beschikbaar.",
          "No new version is available right now.",
          "لا يوجد إصدار جديد متاح حالياً.",
        ),
      );
    }
    return;
  }

  // A silent check keeps quiet only about finding nothing; a release is offered either way.
  if (pendingRelease) offerUpdate();
  else if (!silent) {
    sayNothingFound(say("U heeft de nieuwste versie.", "You have the latest version.", "لديك أحدث إصدار."));
  }
}

async function fetchManifest(): Promise<unknown> {
  return withAbort(MANIFEST_LIMIT_MS, async (signal) => {
    const response = await fetch(`${getApiBaseUrl()}/downloads/latest.json`, {
      headers: { Accept: "application/json" },
      credentials: "omit",
      signal,
    });
    // No manifest counts as no release: null passes through `evaluateLatest` and ends as "latest
    // version", where other failures throw.
    if (response.status === 404) return null;
    if (!response.ok) throw new Error(`Update server responded ${response.status}`);
    return response.json();
  });
}

const sayNothingFound = (message: string) => showAlert(say("Geen update", "No Update", "لا يوجد تحديث"), message);

const offerUpdate = () =>
  showAlert(
    say("Update beschikbaar", "Update Available", "تحديث متاح"),
    say(
      "Er is een nieuwe versie beschikbaar. Wilt u nu updaten?",
      "A new version is available. Would you like to update now?",
      "يوجد إصدار جديد متاح. هل تريد التحديث الآن؟",
    ),
    [
      { text: say("Later", "Later", "لاحقاً"), style: "cancel" },
      { text: say("Updaten", "Update Now", "تحديث الآن"), onPress: downloadAndApplyUpdate },
    ],
  );

/** Fetches the offered package, unless an earlier run has, and hands it to the phone's installer. */
export async function downloadAndApplyUpdate() {
  if (!UPDATER_ENABLED || !pendingRelease || getUpdaterState().isDownloading) return;
  // A check may replace `pendingRelease` during the download; this run keeps to the release it
  // began with.
  const release = pendingRelease;
  change({ isDownloading: true, downloadProgress: 0, error: null });

  try {
    const fetched = (await listCached()).includes(packageFile(release.version));
    if (!fetched) await fetchPackage(release);
  } catch (error) {
    change({ isDownloading: false, error: messageOf(error, "Download failed") });
    showAlert(
      say("Fout", "Error", "خطأ"),
      say(
        "Het downloaden van de update is mislukt. Probeer het later opnieuw.",
        "Failed to download the update. Please try again later.",
        "فشل تنزيل التحديث. يرجى المحاولة لاحقاً.",
      ),
    );
    return;
  }

  try {
    await startActivity("android.intent.action.INSTALL_PACKAGE", {
      data: await contentAddress(packageFile(release.version)),
      type: "application/vnd.android.package-archive",
      flags: GRANT_READ_ACCESS,
    });
  } catch (error) {
    // The package stays in the cache, so the next try goes straight to the installer.
    change({ error: messageOf(error, "Install failed") });
    showAlert(
      say("Installatie", "Installation", "التثبيت"),
      say(
        "De update is gedownload maar kon niet worden geopend. Sta 'onbekende apps installeren' toe en probeer opnieuw.",
        "The update was downloaded but could not be opened. Allow 'install unknown apps' and try again.",
        "تم تنزيل التحديث لكن تعذّر فتحه. اسمح بتثبيت التطبيقات غير المعروفة ثم أعد المحاولة.",
      ),
    );
  }
  change({ isDownloading: false });
}

/** Downloads under another name first, so that a file with a package's name is always whole. */
async function fetchPackage({ version, apkUrl }: LatestReleaseInfo) {
  const partial = partialFile(version);
  // Clears what a broken-off run left; a failure here doesn't stop the download.
  await removeCached(partial).catch(() => {});

  const controller = new AbortController();
  let stall = setTimeout(() => controller.abort(), STALL_LIMIT_MS);
  try {
    const status = await downloadToCache(apkUrl, partial, {
      signal: controller.signal,
      onProgress: (written, expected) => {
        // Any report restarts the minute, even when the total size is unknown and no percentage
        // can follow.
        clearTimeout(stall);
        stall = setTimeout(() => controller.abort(), STALL_LIMIT_MS);
        if (expected <= 0) return;
        // Rounded down to whole percents: 3 of 7 bytes gives 0.42. The comparison below spares
        // watchers an update for every chunk within the same percent.
        const downloadProgress = Math.floor((written / expected) * 100) / 100;
        if (downloadProgress !== getUpdaterState().downloadProgress) change({ downloadProgress });
      },
    });
    // A null status is reported as "unknown"; throwing here keeps the file from getting the
    // package's name.
    if (status !== 200) throw new Error(`Download failed with status ${status ?? "unknown"}`);
    await moveCached(partial, packageFile(version));
  } catch (error) {
    // Its own failure is swallowed so that the caller gets the error that broke the download.
    await removeCached(partial).catch(() => {});
    throw error;
  } finally {
    clearTimeout(stall);
  }
}

/** Deletes what earlier updates left behind in the cache. */
export async function cleanPackages() {
  // Every `.part` file of a package counts as a leftover, so cleaning during a download would
  // delete the one being written.
  if (getUpdaterState().isDownloading) return;
  const files = await listCached().catch(() => []);
  const leftovers = files.filter((file) => isLeftover(file, INSTALLED_VERSION));
  // One file that can't be deleted doesn't keep the others.
  await Promise.allSettled(leftovers.map(removeCached));
}

export const openPlayStoreListing = () => openStoreListing(language);
