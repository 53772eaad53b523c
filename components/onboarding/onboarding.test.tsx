/*
 * Runs the whole onboarding screen against a test server and checks it as a parent meets it: by
 * visible texts, alerts, the route and the saved record. A test opens the screen with a partly
 * filled profile, and what is filled in decides the step it starts on. The fixtures build on each
 * other, from basic data to a mother whose children are still unknown. The tests look up English
 * labels, so the helper fixes the language.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { type AppState, defaultParentProfile, type ParentProfile } from "@/lib/app-state/types";
import { buildChild } from "@/lib/onboarding/children";
import { shownAlerts } from "@/platform/alert.web";
import { pressBackButton } from "@/platform/back-button.web";
import OnboardingScreen from "@/screens/onboarding";
import { choose, openScreen, press, settle, stopTimers, type } from "@/tests/screen";

/**
 * Just enough to pass the first step. The postcode is left out, which also shows that it is
 * optional.
 */
const BASIC: Partial<ParentProfile> = {
  firstName: "Maryam",
  lastName: "Yilmaz",
  birthDate: "1988-04-12",
  country: "Nederland",
  city: "Utrecht",
  street: "Kerkstraat",
  houseNumber: "12",
  phoneNumber: "+31612345678",
};
const MOTHER = { ...BASIC, gender: "vrouw", maritalStatus: "getrouwd" };

/**
 * The answers overlay the default profile, while more overlays the record around it. A
 * parentProfile given in more would therefore replace the answers altogether.
 */
const open = (answers: Partial<ParentProfile>, more: Partial<AppState> = {}) =>
  openScreen(<OnboardingScreen />, {
    route: "/onboarding",
    account: "new@veltari.test",
    language: "en",
    record: { parentProfile: { ...defaultParentProfile, ...answers }, ...more },
  });
const typeChild = (name: string) => type("Child's name", name);

describe("where the onboarding opens", () => {
  test.each([
    ["a new family", {}, "Basic Information"],
    ["basic data known", BASIC, "Are you a man or a woman?"],
    ["only the children unknown", MOTHER, "Do you have children?"],
  ])("%s", async (_what, answers, title) => {
    await open(answers);
    screen.getByText(title);
  });

  // The completed flag alone must not send the parent away: with gender and marital status
  // missing, the screen stays open at that step.
  test("a reminder brings back a parent whose data is incomplete, though the first run is over", async () => {
    const phone = await open(BASIC, { onboardingCompleted: true });
    screen.getByText("Are you a man or a woman?");
    expect(phone.route()).toBe("/onboarding");
  });

  test("a record that arrives from the server ends it, unless the parent has begun", async () => {
    // With hasNoChildren set nothing is left to ask, so this profile on its own is enough to end
    // the onboarding.
    const arriving = { ...MOTHER, hasNoChildren: true };
    const untouched = await open({});
    await act(() => untouched.actions.updateParentProfile(arriving));
    expect(untouched.route()).toBe("/");

    const begun = await open({});
    await type("First Name *", "Mar");
    await act(() => begun.actions.updateParentProfile(arriving));
    expect(begun.route()).toBe("/onboarding");
    // The arriving profile says "Maryam". That the field still holds "Mar" proves that typed input
    // is not overwritten.
    expect(screen.getByLabelText("First Name *").props.value).toBe("Mar");
  });
});

test("who came with the wrong account can leave it", async () => {
  const phone = await open({});
  await press("Sign out");
  expect(phone.route()).toBe("/login");
});

test("what is missing is named and keeps the step", async () => {
  // Two fields are missing, but the first alert names the country alone: problems come one at a
  // time.
  const phone = await open({ ...BASIC, phoneNumber: "", country: "" });
  await press("Next");
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Required", message: "Select your country" });
  await press("Country *: Select your country");
  await choose("België");
  expect(screen.queryByText("Select your country")).toBeNull();
  await press("Next");
  // Utrecht was filled in at the start. Choosing another country has emptied it, so the city is
  // the next thing asked for.
  expect(shownAlerts.at(-1)).toMatchObject({ message: "Select your city" });
  // The choice of België lives in the form; a step that did not pass its checks writes nothing to
  // the record.
  expect(phone.record().parentProfile.country).toBe("");
});

test("a mother enters herself and two children; pressing twice does nothing twice", async () => {
  const phone = await open(BASIC);
  await press("Next");
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Required", message: "Choose your gender" });
  await choose("Woman (mother)");
  await choose("Married");
  await press("Next");
  await press("Yes, I have children");
  await typeChild(" Ahmed ");
  await press("+ Add child");
  // The same name in lower case and without the spaces must count as the child already added, so
  // names are compared trimmed and without regard to case.
  await typeChild("ahmed");
  await press("+ Add child");
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Already added" });
  // Replaces the refused name and is deliberately not followed by a press on add: Start has to
  // take the name still in the input.
  await typeChild("Sara");

  const start = screen.getByRole("button", { name: "Start" });
  // Both presses share one act, so the second follows without waiting for the first one's work to
  // finish.
  await act(async () => {
    fireEvent.press(start);
    fireEvent.press(start);
  });
  await settle();
  expect(phone.record()).toMatchObject({
    onboardingCompleted: true,
    parentProfile: MOTHER,
    children: [
      { id: "ahmed_unknown", name: "Ahmed", parentId: "Maryam" },
      { id: "sara_unknown", name: "Sara" },
    ],
  });
  // Matching an array also checks its length, so a second round of requests from the double press
  // would fail here.
  const asked = phone.server.controls.received.filter(({ name }) => /setMyGender|generateMyId/.test(name));
  expect(asked).toMatchObject([{ input: { gender: "vrouw" } }, { input: { birthDate: "1988-04-12" } }]);
  expect(phone.route()).toBe("/onboarding/parent-profile");
});

test("back keeps what was chosen, and no children means that none are added", async () => {
  const phone = await open(MOTHER);
  await press("Yes, I have children");
  await typeChild("Ahmed");
  await press("+ Add child");
  // True means that the screen handled the back button itself and went one step back.
  act(() => expect(pressBackButton()).toBe(true));
  await press("No, not yet");
  expect(phone.record()).toMatchObject({
    children: [],
    parentProfile: { hasNoChildren: true },
    onboardingCompleted: true,
  });
});

test("a family of twenty takes no further child, and goes on", async () => {
  // Twenty is the limit. The marital status is emptied below so that the screen opens one step
  // earlier and the test passes through a normal submit.
  const children = Array.from({ length: 20 }, (_, index) => buildChild({ name: `Child ${index}a`, birthDate: "" }, ""));
  const phone = await open({ ...MOTHER, maritalStatus: "" }, { children });
  await choose("Married");
  await press("Next");
  await press("Yes, I have children");
  await typeChild("Sara");
  await press("+ Add child");
  expect(shownAlerts.at(-1)).toMatchObject({ message: "You can add up to 20 children" });
  // Sara is still in the input after the refusal. Start must go on all the same, with the twenty
  // known children and without her.
  await press("Start");
  // By now the server may have given them what it knows of each.
  expect(phone.record().children).toMatchObject(children.map(({ id }) => ({ id })));
  expect(phone.route()).toBe("/onboarding/parent-profile");
});

test("a server that doesn't answer holds the parent for seconds only", async () => {
  const phone = await open(MOTHER);
  // Comes after opening, so that the screen loads on real time and just the wait for the held
  // request is controlled by the test.
  stopTimers();
  phone.server.controls.hold("links.generateMyId");
  await press("No, not yet");
  expect(phone.route()).toBe("/onboarding");
  // The async variant lets promises settle between timers, which the screen needs to move on once
  // its wait has run out. Four seconds is the upper bound tested here.
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(phone.route()).toBe("/onboarding/parent-profile");
});
