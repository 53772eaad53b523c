/*
 * Has Expo work out the Android manifest for two sets of build settings and searches the result
 * for rights and marks.
 */
import { spawnSync } from "node:child_process";

/** What the phone and the store read of the app before it runs. */
function manifestOf(settings: Record<string, string>): string {
  // The given settings come last and win over the shell's own. An empty value therefore also
  // switches off what was set outside.
  const env = { ...process.env, EXPO_OFFLINE: "1", ...settings };
  const { stdout } = spawnSync("node_modules/.bin/expo", ["config", "--type", "introspect", "--json"], {
    env,
    encoding: "utf8",
  });
  // As one string, the manifest can be searched without knowing where a right stands in it.
  return JSON.stringify(JSON.parse(stdout)._internal.modResults.android.manifest);
}

const ALARM_CLOCKS_ONLY = ["USE_EXACT_ALARM", "USE_FULL_SCREEN_INTENT"];

test("a build for the store asks for nothing that it keeps for alarm clocks", () => {
  const manifest = manifestOf({ VELTARI_DISTRIBUTION: "play", VELTARI_CHILD_MONITORING: "" });
  for (const right of ALARM_CLOCKS_ONLY) expect(manifest).not.toContain(right);
  expect(manifest).not.toContain("isMonitoringTool");
});

test("one that updates itself has these rights, and one for parents says that it watches a child's apps", () => {
  const manifest = manifestOf({ VELTARI_DISTRIBUTION: "github", VELTARI_CHILD_MONITORING: "1" });
  for (const right of [...ALARM_CLOCKS_ONLY, "isMonitoringTool"]) expect(manifest).toContain(right);
});
