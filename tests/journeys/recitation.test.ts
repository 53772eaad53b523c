import type { Locator, Page } from "playwright-core";
import { openPhone, startApp } from "./support";

/** The page document that holds a verse; the pages beside it are there too. */
async function documentOf(page: Page, verseKey: string) {
  const words = `[data-vk="${verseKey}"]`;
  await page.locator("iframe").first().waitFor();
  for (;;) {
    for (const frame of page.frames()) if ((await frame.locator(words).count()) > 0) return frame.locator(words);
    await page.waitForTimeout(100);
  }
}

/** A finger that rests on a word and leaves it again. */
async function hold(page: Page, word: Locator) {
  // The dialog before has gone, and the page that was drawn anew has come to rest.
  await page.waitForTimeout(1000);
  const { x, y, width, height } = (await word.boundingBox())!;
  const touch = await page.context().newCDPSession(page);
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints });
  await page.getByRole("tab", { name: "Translation" }).waitFor();
  await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  // A browser clicks only after this.
  await page.waitForTimeout(500);
}

test("a verse is marked while it sounds, also after its page was drawn anew, and says what it means when it is held", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/concepts", { account: "mother.en@veltari.test", language: "en" });
  const second = await documentOf(page, "1:2");
  await page.getByRole("button", { name: "Listen" }).click();
  await second.locator("xpath=self::*[contains(@class, 'playing')]").first().waitFor();
  await page.getByRole("button", { name: "Pause" }).click();

  await page.getByRole("button", { name: "Set." }).click();
  await page.getByRole("radio", { name: "Night" }).click();
  await page.getByRole("button", { name: "Close" }).last().click();
  const marked = (await documentOf(page, "1:2")).locator("xpath=self::*[contains(@class, 'playing')]");
  await marked.first().waitFor();

  await hold(page, marked.first());
  await page.getByRole("tab", { name: "Translation" }).click();
  await page.getByText("[All] praise is [due] to Allah, Lord of the worlds").waitFor();
});
