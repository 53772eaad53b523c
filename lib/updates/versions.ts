import { getApiBaseUrl } from "@/lib/server/address";

/** The newest release, as the manifest on the server names it. */
export type LatestReleaseInfo = { version: string; apkUrl: string };

const VERSION = /^\d+\.\d+\.\d+$/;
const PACKAGE_PATH = /^[A-Za-z0-9._~/-]*veltari-v(\d+\.\d+\.\d+)\.apk$/;
const CACHED_PACKAGE = /^veltari-v(.*)\.apk$/;

export const packageFile = (version: string) => `veltari-v${version}.apk`;
export const partialFile = (version: string) => `${packageFile(version)}.part`;

/** The version in a release's tag: "v1.2.3" names 1.2.3. */
export const parseTag = (tag: string) => (tag.startsWith("v") && VERSION.test(tag.slice(1)) ? tag.slice(1) : null);

export function isNewerVersion(candidate: string, installed: string): boolean {
  if (!VERSION.test(candidate) || !VERSION.test(installed)) return false;
  const before = installed.split(".").map(Number);
  const after = candidate.split(".").map(Number);
  const first = after.findIndex((number, place) => number !== before[place]);
  return first >= 0 && after[first] > before[first];
}

/** A package is only ever taken from the app's own server, and only that of the version it is offered as. */
export function isTrustedApkUrl(url: string, version: string): boolean {
  const server = `${getApiBaseUrl()}/`;
  return url.startsWith(server) && PACKAGE_PATH.exec(url.slice(server.length))?.[1] === version;
}

/** The release that a manifest offers to this installation, or null. */
export function evaluateLatest(manifest: unknown, installed: string): LatestReleaseInfo | null {
  const { version, apkUrl } = (manifest ?? {}) as Record<string, unknown>;
  if (typeof version !== "string" || typeof apkUrl !== "string") return null;
  const offered = parseTag(`v${version}`) && isTrustedApkUrl(apkUrl, version) && isNewerVersion(version, installed);
  return offered ? { version, apkUrl } : null;
}

/** Whether a cached file is a broken-off download, or a package that has been installed since. */
export function isLeftover(file: string, installed: string): boolean {
  if (file.startsWith("veltari-v") && file.endsWith(".apk.part")) return true;
  const version = CACHED_PACKAGE.exec(file)?.[1];
  return version !== undefined && !isNewerVersion(version, installed);
}
