/*
 * Two phones of one family share a server: the mother answers the day's questions, the father
 * ticks a task, and his tabs must then show both. Afterwards his phone is cut off from the server
 * and restarted, to show that it still has the answers.
 */
import { restartApp } from "@/tests/phone";
import { openPhone, startApp } from "./support";

const AT_NOON = { at: "2026-03-05T12:00" };

test("what a mother answers and her husband ticks shows on the tabs of both", async () => {
  const app = await startApp(AT_NOON);
  const mothers = await openPhone(app, "/", { language: "en", account: "mother.en@veltari.test" });
  const answers = mothers.getByRole("radio");
  await answers.filter({ hasText: "All five on time" }).click();
  for (const answer of ["Warm and calm", "With patience and joy", "Yes"]) {
    // Some of these questions may not be asked. isVisible answers at once instead of waiting, so a
    // missing option is passed over and doesn't hold up the test.
    const option = mothers.getByRole("radio", { name: answer, exact: true });
    if (await option.isVisible()) await option.click();
  }
  await mothers.getByRole("button", { name: "Submit" }).click();
  await mothers.getByText("Check off what you did today").waitFor();

  const fathers = await openPhone(app, "/weekly", { language: "en", account: "father.en@veltari.test" });
  await fathers.getByRole("button", { name: /^Tazkiyah/ }).click();
  await fathers.getByRole("checkbox").first().click();
  await fathers.getByRole("tab", { name: "Home" }).click();
  await fathers.getByRole("button", { name: /^Your Children/ }).click();
  await fathers.getByText("1/4").first().waitFor();

  await fathers.getByRole("tab", { name: "Family" }).click();
  await fathers.getByText("Completed today", { exact: true }).waitFor();
  // What the other tabs show of it is in the document, too.
  for (const text of ["All five on time", "1/4"]) {
    await fathers.getByText(text).filter({ visible: true }).first().waitFor();
  }

  // The phone keeps the server's answers once all is quiet.
  await fathers.waitForTimeout(4000);
  // From here on each request to the server fails, so what shows after the restart comes from the
  // phone, and sharing has to report its failure.
  await fathers.route("**/api/**", (request) => request.abort());
  await restartApp(fathers);
  await fathers.getByText("All five on time").filter({ visible: true }).first().waitFor();
  await fathers.getByRole("button", { name: "↻ Share" }).first().click();
  await fathers.getByText("Sharing failed").waitFor();
});
