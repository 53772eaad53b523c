/*
 * Moves the page's clock past a prayer call, then past the reminder that was asked for from that
 * call.
 */
import { AMSTERDAM } from "@/tests/entries";
import { openPhone, startApp } from "./support";

test("a prayer is called while the app is open, and comes back when the user wants to be reminded", async () => {
  const page = await openPhone(await startApp({ at: "2026-01-14T16:40" }), "/notification-settings", {
    language: "en",
    stored: { "@prayer_location": JSON.stringify(AMSTERDAM) },
    allows: ["notifications"],
  });
  // Time may only jump once something is scheduled; before that there is nothing to go off.
  await page.getByText(/^\d+ scheduled$/).waitFor();

  const call = page.getByText("Maghrib in 5 min", { exact: true });
  // This reads as minutes and seconds, so ten minutes pass, not ten hours.
  await page.clock.fastForward("10:00");
  await call.waitFor();
  await page.getByText("Obligatory", { exact: true }).waitFor();
  await page.getByRole("button", { name: "Remind me in 10 minutes" }).click();
  await call.waitFor({ state: "detached" });

  await page.clock.fastForward("10:00");
  await page.getByText("Did you do it?").waitFor();
  await page.getByRole("button", { name: "Yes, alhamdulillaah" }).click();
  await call.waitFor({ state: "detached" });
});
