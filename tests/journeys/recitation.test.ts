import type { Page } from "playwright-core";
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

  await marked.first().evaluate((word) => {
    const touch = new Touch({ identifier: 1, target: word, clientX: 10, clientY: 10 });
    word.dispatchEvent(new TouchEvent("touchstart", { touches: [touch], bubbles: true }));
  });
  await page.getByRole("tab", { name: "Translation" }).click();
  await page.getByText("[All] praise is [due] to Allah, Lord of the worlds").waitFor();
});
