/*
 * Loads a forecast for a stored place, then cuts off the forecast and restarts.
 */
import { AMSTERDAM } from "@/tests/entries";
import { restartApp } from "@/tests/phone";
import { openPhone, startApp } from "./support";

test("the forecast for the place to pray by comes from the server, and stays when that can't be reached", async () => {
  const app = await startApp();
  const stored = { "@prayer_location": JSON.stringify(AMSTERDAM) };
  const page = await openPhone(app, "/weather", { language: "en", stored });
  await page.getByRole("button", { name: /^Today/ }).waitFor();

  // From here each request for a forecast fails, so what is shown after the restart must have been
  // kept from before.
  await page.route("**/v1/forecast*", (request) => request.abort());
  await restartApp(page);
  await page.getByText(/^Refreshing failed/).waitFor();
  await page.getByRole("button", { name: /^Today/ }).waitFor();
});
