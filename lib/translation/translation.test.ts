/*
 * Fetches one Arabic plan twice with a replaced server answer and checks what the caller gets
 * against what the phone keeps.
 */
import { fetchTranslation, keptTranslation, translationKey } from "./translation";

test("a translation that was cut off is shown, and asked for again the next time", async () => {
  const plan = "# خطة\n\n- اقرؤوا معًا\n- صلوا معًا";
  const key = translationKey("@plan_tr_", plan, "nl");
  const realFetch = globalThis.fetch;
  const translateAs = async (translation: string) => {
    globalThis.fetch = async () => new Response(JSON.stringify({ translation }));
    return [await fetchTranslation(key, plan, "nl"), await keptTranslation(key, plan)];
  };
  const [whole, cutOff] = ["# Plan\n- Lees samen\n- Bid samen", "# Plan\n- Lees sa"];
  // The plan has three non-blank lines and the cut-off answer two, so it is returned but not
  // stored.
  expect(await translateAs(cutOff)).toEqual([cutOff, null]);
  expect(await translateAs(whole)).toEqual([whole, whole]);
  globalThis.fetch = realFetch;
});
