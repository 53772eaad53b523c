/*
 * Reads in a book whose pages are separate iframes, and turns them with raw touch events. The
 * number on the screen says which page is open, and the frame with that number in its source is
 * then looked up to check its place, text or colours. The tests cover reading on and resuming, two
 * pages side by side, and holding a surah in the index.
 */
import type { Page } from "playwright-core";
import { restartApp } from "@/tests/phone";
import { openPhone, startApp } from "./support";

/**
 * Neighbouring pages are in the document too, so the frame is found by the page number in its
 * source. Frames without a number keep their place in the list, which keeps the index right.
 * Nothing waits here: for a missing number the index is -1, which Playwright takes as the last
 * frame. Call atPage first.
 */
const documentOf = async (page: Page, number: number) => {
  const frames = page.locator("iframe");
  const numbers = await frames.evaluateAll((all) =>
    all.map((frame) => /page-number">(\d+)/.exec((frame as HTMLIFrameElement).srcdoc)?.[1]),
  );
  return frames.nth(numbers.indexOf(String(number)));
};

const atPage = (page: Page, number: number) => page.getByText(`Page ${number} / 604`).waitFor();

/** A finger over the page itself. */
async function swipe(page: Page, from: number, to: number) {
  // Playwright's mouse makes no touches, so the finger is sent through the browser's own protocol.
  const touch = await page.context().newCDPSession(page);
  const at = (x: number) => [{ x, y: 200 }];
  await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: at(from) });
  // Ten small moves instead of one jump: from 80 to 320 the finger passes 104, 128 and so on, 24
  // pixels at a time.
  for (let step = 1; step <= 10; step++) {
    await touch.send("Input.dispatchTouchEvent", {
      type: "touchMove",
      touchPoints: at(from + ((to - from) * step) / 10),
    });
  }
  await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}

test("a reader finds Maryam, reads on by swiping, and finds the same page and colours the next time", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/dhikri", { language: "en", account: "mother@veltari.test" });
  await page.getByRole("button", { name: /Qur/ }).first().click();
  await page.getByRole("button", { name: "Index" }).click();
  await page.getByRole("button", { name: /Maryam/ }).click();
  await atPage(page, 305);

  const maryam = (await documentOf(page, 305)).contentFrame();
  await maryam.getByText("سورة مريم").waitFor();
  // The book runs from right to left, so a finger moving right brings the next page.
  await swipe(page, 80, 320);
  await atPage(page, 306);

  await page.getByRole("button", { name: "Set." }).click();
  await page.getByRole("radio", { name: "Night" }).click();
  await page.getByRole("button", { name: "Close" }).last().click();
  await restartApp(page);
  await atPage(page, 306);
  await (await documentOf(page, 306)).contentFrame().locator("body[style], .frame").first().waitFor();
  // The night colour is written into the page's source, so finding it there shows that the setting
  // outlived the restart.
  expect(await (await documentOf(page, 306)).getAttribute("srcdoc")).toContain("background: #1A1A2E");
});

test("an open book shows its odd page at the right, and turns by two", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/concepts", {
    language: "en",
    size: { width: 915, height: 412 },
    stored: { quran_mushaf_settings: '{"twoPageLandscape":true}' },
  });
  await page.getByRole("button", { name: "Index" }).click();
  await page.getByRole("button", { name: /Aal-i-Imraan/ }).click();
  await atPage(page, 50);
  const left = async (number: number) => Math.round((await (await documentOf(page, number)).boundingBox())!.x);
  // Half of 915 is 457.5, which rounds to 458: page 50 fills the left half and 49 the right.
  expect([await left(50), await left(49)]).toEqual([0, 458]);
  await swipe(page, 200, 700);
  // Pages 49 and 50 make way for 51 and 52, and the counter names the first of the new pair.
  await atPage(page, 51);
});

test("what a held surah opens stays when the finger lifts, with room for its text on a phone held sideways", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/concepts", { language: "en", size: { width: 844, height: 390 } });
  await page.getByRole("button", { name: "Index" }).click();
  const surah = page.getByRole("button", { name: /الفاتحة/ });
  // The index slides in: what is measured before it stands still lies elsewhere when the finger comes.
  await surah.click({ trial: true });
  const row = (await surah.boundingBox())!;
  const touch = await page.context().newCDPSession(page);
  const touchPoints = [{ x: row.x + 60, y: row.y + 20 }];
  await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints });
  await page.getByRole("tab", { name: "Tafsir" }).waitFor();
  // The tab came while the finger was still down. Lifting it must not close what was opened, which
  // the click on the tab then proves.
  await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  await page.getByRole("tab", { name: "Tafsir" }).click();
  const text = (await page.getByText(/تفسير السعدي/).boundingBox())!;
  // The screen is only 390 high, so a text that starts above 300 leaves at least 90 pixels to read
  // in.
  expect(text.y).toBeLessThan(300);
});
