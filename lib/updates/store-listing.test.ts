/*
 * Runs the updater under the build constants as they are, where it sends the user to the store
 * instead of fetching a release; silent checks open nothing.
 */
import { shownAlerts } from "@/platform/alert.web";
import * as links from "@/platform/links.web";
import { checkForUpdate, setUpdaterLanguage } from "./updater";

test("in the store's build a check opens the store, by the web page where there is no store app", async () => {
  setUpdaterLanguage("en");
  await checkForUpdate(true);
  expect(links.openedLinks).toEqual([]);
  await checkForUpdate();
  expect(links.openedLinks).toEqual([expect.stringMatching(/^https:.*\/store\/apps\/details\?id=com\.veltari\.app$/)]);

  // With both addresses refused, only the alert is left.
  jest.spyOn(links, "openLink").mockRejectedValue(new Error("no browser"));
  await checkForUpdate();
  expect(shownAlerts.at(-1)?.message).toContain("Google Play could not be opened.");
});
