/*
 * Drives the updater from check to installer with `fetch` replaced, and reads the results from the
 * web versions of alerts, files and launcher. A test answers an alert by pressing its button,
 * which runs the real download code. The cache, the started activities and the updater's state
 * carry over from one test to the next, so the download tests depend on their order.
 */
import { getApiBaseUrl } from "@/lib/server/address";
import * as launcher from "@/platform/activity-launcher.web";
import { shownAlerts } from "@/platform/alert.web";
import * as files from "@/platform/files.web";
import { checkForUpdate, getUpdaterState, setUpdaterLanguage } from "./updater";

// UPDATER_ENABLED is worked out when the updater loads, so the channel must be replaced before
// that; Jest lifts this call above the imports.
jest.mock("@/constants/build", () => ({
  ...jest.requireActual("@/constants/build"),
  DISTRIBUTION_CHANNEL: "github",
  INSTALLED_VERSION: "1.2.3",
}));

const MANIFEST = `${getApiBaseUrl()}/downloads/latest.json`;
const request = jest.spyOn(globalThis, "fetch");

/** A server with one release, whose package answers as given. */
const serve = (version: string, packageAnswer: () => Response) =>
  request.mockImplementation(async (url) => {
    const apkUrl = `${getApiBaseUrl()}/downloads/veltari-v${version}.apk`;
    return url === MANIFEST ? Response.json({ version, apkUrl }) : packageAnswer();
  });

/**
 * Seven bytes, as the header announces.
 */
const wholePackage = () => new Response("package", { headers: { "content-length": "7" } });

const lastAlert = () => shownAlerts.at(-1)!;
/**
 * Returns the handler's promise, so awaiting a press waits for the whole download and the
 * installer.
 */
const press = (text: string) =>
  lastAlert()
    .buttons.find((button) => button.text === text)!
    .onPress?.();

beforeEach(() => {
  setUpdaterLanguage("en");
  shownAlerts.length = 0;
});

describe("looking for an update", () => {
  test.each([
    [404, "You have the latest version."],
    [500, "No new version is available right now."],
  ])("a manifest answered with %i is told only to a user who asked", async (status, message) => {
    // One Response serves both checks, which works because neither status leads to its body being
    // read.
    request.mockResolvedValue(new Response("", { status }));
    await checkForUpdate(true);
    expect(shownAlerts).toEqual([]);
    await checkForUpdate();
    expect(lastAlert().message).toBe(message);
    expect(getUpdaterState()).toMatchObject({ isChecking: false, isUpdateAvailable: false, error: null });
  });
});

describe("taking an update", () => {
  test("fetches the whole package once, and hands it to the installer as often as asked", async () => {
    serve("1.3.0", wholePackage);
    await checkForUpdate(true);
    expect(lastAlert().title).toBe("Update Available");

    await press("Update Now");
    expect(await files.listCached()).toEqual(["veltari-v1.3.0.apk"]);
    expect(launcher.startedActivities).toEqual([
      expect.objectContaining({
        action: "android.intent.action.INSTALL_PACKAGE",
        data: expect.stringContaining("veltari-v1.3.0.apk"),
      }),
    ]);
    expect(getUpdaterState()).toMatchObject({ isDownloading: false, downloadProgress: 1, error: null });

    // From here a new download would fail, so the install alert below proves that the cached
    // package was used.
    request.mockRejectedValue(new TypeError("offline"));
    jest.spyOn(launcher, "startActivity").mockRejectedValueOnce(new Error("not allowed"));
    await press("Update Now");
    expect(lastAlert().message).toContain("Allow 'install unknown apps'");
    expect(getUpdaterState()).toMatchObject({ isDownloading: false, error: "not allowed" });
  });

  test("neither keeps nor installs a package that breaks off halfway", async () => {
    // Three of the seven announced bytes arrive before the stream fails.
    const broken = new ReadableStream({
      start: (stream) => stream.enqueue(new Uint8Array(3)),
      pull: (stream) => stream.error(new Error("connection lost")),
    });
    serve("1.4.0", () => new Response(broken, { headers: { "content-length": "7" } }));
    await checkForUpdate(true);
    await press("Update Now");

    // Both the file and the single start come from the test before; this download added neither.
    expect(await files.listCached()).toEqual(["veltari-v1.3.0.apk"]);
    expect(launcher.startedActivities).toHaveLength(1);
    expect(lastAlert().message).toBe("Failed to download the update. Please try again later.");
    expect(getUpdaterState()).toMatchObject({ isDownloading: false, error: "connection lost" });
  });

  test("gives up a download that made no progress for a minute", async () => {
    serve("1.5.0", wholePackage);
    await checkForUpdate(true);
    // The clock is faked before the press, so that the stall timer is set on it.
    jest.useFakeTimers();
    jest
      .spyOn(files, "downloadToCache")
      .mockImplementationOnce(
        (_url, _name, options) =>
          new Promise((resolve) => options?.signal?.addEventListener("abort", () => resolve(null))),
      );
    // Not awaited yet: it settles only once the clock has moved.
    const taking = press("Update Now");
    await jest.advanceTimersByTimeAsync(60_000);
    await taking;
    jest.useRealTimers();
    expect(getUpdaterState()).toMatchObject({ isDownloading: false, error: "Download failed with status unknown" });
  });
});
