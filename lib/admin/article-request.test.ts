/*
 * Checks how a plan becomes the request for the server, from a starting plan made with the Arabic
 * texts. That way a display text that slips into the settings would differ from the expected Dutch
 * one.
 */
import { requestOf, startingPlan } from "./article-request";

const plan = startingPlan((_nl, _en, ar) => ar);

test.each<[string, Partial<typeof plan>, object]>([
  ["what is chosen goes out by its Dutch name, whatever the screen's language", {}, { audience: "Leraren" }],
  ["a season is named", { season: "Ramadan" }, { season: "Ramadan" }],
])("%s", (_why, changes, settings) => {
  expect(requestOf({ ...plan, ...changes }).settings).toMatchObject(settings);
});

test("no season is left out, the source stays as typed, and sections go without their place on the screen", () => {
  const [section] = plan.sections;
  // The empty title shows that requestOf passes on what the user cleared and doesn't bring the
  // standard title back.
  const request = requestOf({ ...plan, sourceContent: " a\n", sections: [{ ...section, title: "" }] });
  expect(request.settings).not.toHaveProperty("season");
  expect(request.sourceContent).toBe(" a\n");
  expect(request.structure.sections).toEqual([{ type: "intro", title: "", description: section.description }]);
});
