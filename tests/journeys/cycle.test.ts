import type { Page } from "playwright-core";
import { AMSTERDAM } from "@/tests/entries";
import { openPhone, startApp } from "./support";

test("no prayer is called on a woman's excused day, and the next one is once she is pure", async () => {
  const page = await openPhone(await startApp({ at: "2026-01-14T16:40" }), "/haid", {
    account: "mother@veltari.test",
    language: "en",
    stored: { "@prayer_location": JSON.stringify(AMSTERDAM) },
    allows: ["notifications"],
  });
  await page.getByText("Prayer: excused, no make-up").waitFor();
  // Past the call to Maghrib, which would cover the page.
  await page.clock.fastForward("30:00");
  const before = await untilPlanned(page);
  await page.getByRole("button", { name: "Stopped / dry" }).click();
  await page.getByText("Prayer: obligatory after ghusl").waitFor();
  // On a busy machine the clock would else run past the call before it is planned.
  await untilPlanned(page, before);

  const call = page.getByText("Isha in 5 min", { exact: true });
  for (let minutes = 0; minutes < 120 && (await call.count()) === 0; minutes += 10) {
    // The calls are planned anew in true time.
    await page.waitForTimeout(300);
    await page.clock.fastForward("10:00");
  }
  await call.waitFor();
});

/** Ends when all notifications were planned, once more than before; gives what the phone noted of it. */
async function untilPlanned(page: Page, before?: string): Promise<string> {
  for (;;) {
    const noted = await page.evaluate(readPlannedOn);
    if (noted && noted !== before) return noted;
    await page.waitForTimeout(100);
  }
}

/** Runs in the page. */
const readPlannedOn = () =>
  new Promise<string | undefined>((resolve) => {
    const opening = indexedDB.open("veltari", 1);
    opening.onsuccess = () => {
      const items = opening.result.transaction("items").objectStore("items");
      const reading = items.get("@notifications_planned_on");
      reading.onsuccess = () => resolve(reading.result);
      opening.result.close();
    };
  });
