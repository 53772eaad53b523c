/*
 * Pins down which versions count as newer, which manifests lead to an offer and which cached files
 * the clean-up may delete.
 */
import { getApiBaseUrl } from "@/lib/server/address";
import { evaluateLatest, isLeftover, isNewerVersion } from "./versions";

describe("newer versions", () => {
  // As text "1.10.0" sorts before "1.9.9"; as numbers the second part decides, 10 against 9.
  test.each([
    ["numbers count, not digits", "1.10.0", "1.9.9", true],
    ["the first difference decides", "2.0.0", "1.9.9", true],
    ["the same version is no update", "1.2.3", "1.2.3", false],
    ["an older one is no update", "1.9.9", "1.10.0", false],
    ["a suffix is no version", "1.3.0-beta", "1.2.3", false],
    ["an unknown installation is never updated", "1.3.0", "unknown", false],
  ])("%s", (_why, candidate, installed, expected) => {
    expect(isNewerVersion(candidate, installed)).toBe(expected);
  });
});

describe("the release manifest", () => {
  const server = getApiBaseUrl();
  // Unless a case says otherwise the manifest offers 1.3.0 to an installed 1.2.3, so a null comes
  // from the address and not from the version.
  const offer = (apkUrl: unknown, version: unknown = "1.3.0") => evaluateLatest({ version, apkUrl }, "1.2.3");

  test("offers a newer package of our own server", () => {
    const apkUrl = `${server}/downloads/veltari-v1.3.0.apk`;
    expect(offer(apkUrl)).toEqual({ version: "1.3.0", apkUrl });
  });

  test.each([
    ["another server", "https://example.com/downloads/veltari-v1.3.0.apk"],
    ["a server whose name begins like ours", `${server}.example.com/veltari-v1.3.0.apk`],
    ["our server named as a user of another", `${server}@example.com/veltari-v1.3.0.apk`],
    ["an unencrypted address", `${server}/veltari-v1.3.0.apk`.replace("https:", "http:")],
    ["another version's package", `${server}/downloads/veltari-v1.2.9.apk`],
    ["a query", `${server}/downloads/veltari-v1.3.0.apk?from=elsewhere`],
    ["an encoded path", `${server}/%2e%2e/veltari-v1.3.0.apk`],
    ["no address", undefined],
    ["something else than a text", 13],
  ])("offers nothing from %s", (_from, apkUrl) => {
    expect(offer(apkUrl)).toBeNull();
  });

  test("offers nothing when it is empty or names no version", () => {
    expect(evaluateLatest(null, "1.2.3")).toBeNull();
    // "1.3" lacks a third part, so it is refused as a version whatever its address.
    expect(offer(`${server}/veltari-v1.3.apk`, "1.3")).toBeNull();
  });
});

// The installed version's own package goes and a newer one stays for the installer. "next" fits
// the file name but is no version, so it can't be newer and goes too; other files aren't touched.
test.each([
  ["veltari-v1.0.0.apk", true],
  ["veltari-v1.0.1.apk", false],
  ["veltari-v1.0.1.apk.part", true],
  ["veltari-vnext.apk", true],
  ["quran-page-1.json", false],
])("with 1.0.0 installed, the clean-up of %s: %s", (file, expected) => {
  expect(isLeftover(file, "1.0.0")).toBe(expected);
});
