/*
 * A mother without a profile goes through the whole first run in Arabic, from language and address
 * to the thirteen steps of questions. The test then asks the server itself what was saved, and
 * signs in on a second phone, which must reach the tabs without asking it all again. answerStep
 * fills in a step without knowing its questions, so it can serve all thirteen.
 */
import type { Page } from "playwright-core";
import { SAMPLE_PASSWORD } from "@/server/sample-family";
import { openPhone, startApp } from "./support";

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

/** Answers every question with its first option, or with a word. */
async function answerStep(page: Page) {
  // An answer may bring up another question.
  for (let asked = -1; asked !== (await page.getByText("*", { exact: true }).count()); ) {
    // The stars mark the questions that need an answer. With 3 stars at first and a fourth after
    // the answers, the loop runs again with asked at 4, and ends when the count stays 4. Starting
    // from -1 makes it run at least once, even without stars.
    asked = await page.getByText("*", { exact: true }).count();
    // all() takes what is there at this moment and doesn't wait, so the step must already be on
    // the screen.
    for (const options of await page.getByRole("radiogroup").all()) await options.getByRole("radio").first().click();
    for (const input of await page.getByRole("textbox").all()) await input.fill("نعم");
  }
  // This stands outside the loop because a second click would take the tick away again, whereas
  // choosing or filling in twice changes nothing.
  const source = page.getByRole("checkbox").first();
  if (await source.isVisible()) await source.click();
}

test("a mother enters her family in Arabic, and her second phone knows it", async () => {
  const app = await startApp();
  const account = "new@veltari.test";
  const page = await openPhone(app, "/", { account, stored: { "@app_language_selected": "" } });

  await press(page, "العربية Arabic / Arabisch");
  await page.getByLabel("الاسم الأول *").fill("مريم");
  await page.getByLabel("اسم العائلة *").fill("يلماز");
  await press(page, "تاريخ الميلاد *: اختر تاريخ ميلادك");
  await page.getByLabel("Year", { exact: true }).getByText("١٩٨٨").click();
  await press(page, "OK");
  await press(page, "البلد *: اختر بلدك");
  await page.getByRole("radio", { name: "هولندا" }).click();
  await press(page, "المدينة *: اختر مدينتك");
  await page.getByRole("radio", { name: "أوتريخت" }).click();
  await page.getByLabel("اسم الشارع *").fill("Kerkstraat");
  await page.getByLabel("رقم البيت *").fill("12");
  await page.getByLabel("رقم الهاتف *").fill("+31612345678");
  await press(page, "التالي");
  await page.getByRole("radio", { name: "أم", exact: true }).click();
  await page.getByRole("radio", { name: "متزوّج/ة" }).click();
  await press(page, "التالي");
  await press(page, "نعم، لديّ أبناء");
  await page.getByLabel("اسم الطفل").fill("أحمد");
  await press(page, "+ إضافة طفل");
  await page.getByLabel("اسم الطفل").fill("سارة");
  // Sara's name is still in the field, not added by its own button; going on must take it along,
  // as the two saved children show.
  await press(page, "ابدأ الآن");

  for (const step of "١ ٢ ٣ ٤ ٥ ٦ ٧ ٨ ٩ ١٠ ١١ ١٢ ١٣".split(" ")) {
    // Without this wait, answerStep could still find the questions of the step before.
    await page.getByText(`الخطوة ${step} من ١٣`).waitFor();
    await answerStep(page);
    await press(page, step === "١٣" ? "إتمام والبدء" : "الخطوة التالية");
  }
  await press(page, "متابعة (يمكنك الضبط لاحقًا)");
  await page.getByRole("tablist").waitFor();

  const client = await app.clientFor(account);
  const saved = async () => (await client.profile.get.query())?.parentProfileCompleted;
  // The tabs may appear before the profile has reached the server, so the test asks until it has;
  // only the time limit ends this otherwise.
  while (!(await saved())) await page.waitForTimeout(200);
  // The choices were made by their Arabic names, but the server must hold the Dutch values, the
  // same for each language.
  expect(await client.profile.get.query()).toMatchObject({
    parentProfile: { firstName: "مريم", country: "Nederland", city: "Utrecht", gender: "vrouw", completed: true },
    children: [{ name: "أحمد" }, { name: "سارة" }],
  });
  expect((await client.links.getMyId.query()).publicId).toMatch(/-1988\d{4}$/);

  const second = await openPhone(app, "/", { account: null, language: "en" });
  await second.getByLabel("Email address").fill(account);
  await second.getByLabel("Password", { exact: true }).fill(SAMPLE_PASSWORD);
  await press(second, "Sign in");
  await press(second, "Continue (you can set up later)");
  await second.getByRole("tablist").waitFor();
});
