import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { defaultParentProfile, type ParentProfile } from "@/lib/app-state/types";
import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { I18nProvider } from "@/lib/i18n/i18n-provider";
import { buildChild } from "@/lib/onboarding/children";
import { shownAlerts } from "@/platform/alert.web";
import { pressBackButton } from "@/platform/back-button.web";
import { setItem } from "@/platform/store";
import OnboardingScreen from "@/screens/onboarding";
import { arrive, forgetRecord, recordNow } from "@/tests/app-state";

const mockOpen = jest.fn();
const mockServer = { setMyGender: jest.fn(), generateMyId: jest.fn() };
jest.mock("expo-router", () => {
  const open = (route: string) => mockOpen(route);
  return { router: { replace: open, dismissTo: open } };
});
jest.mock("@/lib/app-state/app-provider", () => jest.requireActual("@/tests/app-state"));
jest.mock("@/lib/server/trpc", () => ({
  trpc: {
    links: {
      setMyGender: { useMutation: () => ({ mutate: mockServer.setMyGender }) },
      generateMyId: { useMutation: () => ({ mutateAsync: mockServer.generateMyId }) },
    },
  },
}));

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
const profile = (answers: Partial<ParentProfile>) => ({ parentProfile: { ...defaultParentProfile, ...answers } });

async function open(answers: Partial<ParentProfile>, more: Parameters<typeof arrive>[0] = {}) {
  arrive({ ...profile(answers), ...more });
  render(<OnboardingScreen />, { wrapper: I18nProvider });
  await act(async () => {});
}
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole("button", { name }));
  });
const choose = (name: string) => fireEvent.press(screen.getByRole("radio", { name }));
const typeChild = (name: string) => fireEvent.changeText(screen.getByLabelText("Child's name"), name);

beforeEach(async () => {
  await setItem(LANGUAGE_KEY, "en");
  forgetRecord();
  shownAlerts.length = 0;
  mockOpen.mockReset();
  mockServer.setMyGender.mockReset();
  mockServer.generateMyId.mockReset().mockResolvedValue({});
});

describe("where the onboarding opens", () => {
  test.each([
    ["a new family", {}, "Basic Information"],
    ["basic data known", BASIC, "Are you a man or a woman?"],
    ["only the children unknown", MOTHER, "Do you have children?"],
  ])("%s", async (_what, answers, title) => {
    await open(answers);
    screen.getByText(title);
  });

  test("a reminder brings back a parent whose data is incomplete, though the first run is over", async () => {
    await open(BASIC, { onboardingCompleted: true });
    screen.getByText("Are you a man or a woman?");
    expect(mockOpen).not.toHaveBeenCalled();
  });

  test("a record that arrives from the server ends it, unless the parent has begun", async () => {
    await open({});
    await act(async () => arrive(profile({ ...MOTHER, hasNoChildren: true })));
    expect(mockOpen).toHaveBeenCalledWith("/(tabs)");

    mockOpen.mockReset();
    screen.unmount();
    await open({});
    fireEvent.changeText(screen.getByLabelText("First Name *"), "Mar");
    await act(async () => arrive(profile({ ...MOTHER, hasNoChildren: true })));
    expect(mockOpen).not.toHaveBeenCalled();
    expect(screen.getByLabelText("First Name *").props.value).toBe("Mar");
  });
});

test("what is missing is named and keeps the step", async () => {
  await open({ ...BASIC, phoneNumber: "", country: "" });
  await press("Next");
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Required", message: "Select your country" });
  await press("Country *: Select your country");
  choose("België");
  expect(screen.queryByText("Select your country")).toBeNull();
  await press("Next");
  expect(shownAlerts.at(-1)).toMatchObject({ message: "Select your city" });
  expect(recordNow().parentProfile.country).toBe("");
});

test("a mother enters herself and two children; pressing twice does nothing twice", async () => {
  await open(BASIC);
  await press("Next");
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Required", message: "Choose your gender" });
  choose("Woman (mother)");
  choose("Married");
  await press("Next");
  await press("Yes, I have children");
  typeChild(" Ahmed ");
  await press("+ Add child");
  typeChild("ahmed");
  await press("+ Add child");
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Already added" });
  typeChild("Sara");

  const start = screen.getByRole("button", { name: "Start" });
  await act(async () => {
    fireEvent.press(start);
    fireEvent.press(start);
  });
  expect(recordNow()).toMatchObject({
    onboardingCompleted: true,
    parentProfile: MOTHER,
    children: [
      { id: "ahmed_unknown", name: "Ahmed", parentId: "Maryam" },
      { id: "sara_unknown", name: "Sara" },
    ],
  });
  expect(mockServer.setMyGender.mock.calls).toEqual([[{ gender: "vrouw" }]]);
  expect(mockServer.generateMyId.mock.calls).toEqual([[{ birthDate: "1988-04-12" }]]);
  expect(mockOpen.mock.calls).toEqual([["/onboarding/parent-profile"]]);
});

test("back keeps what was chosen, and no children means that none are added", async () => {
  await open(MOTHER);
  await press("Yes, I have children");
  typeChild("Ahmed");
  await press("+ Add child");
  act(() => expect(pressBackButton()).toBe(true));
  await press("No, not yet");
  expect(recordNow()).toMatchObject({
    children: [],
    parentProfile: { hasNoChildren: true },
    onboardingCompleted: true,
  });
});

test("a family of twenty takes no further child, and goes on", async () => {
  const children = Array.from({ length: 20 }, (_, index) => buildChild({ name: `Child ${index}a`, birthDate: "" }, ""));
  await open({ ...MOTHER, maritalStatus: "" }, { children });
  choose("Married");
  await press("Next");
  await press("Yes, I have children");
  typeChild("Sara");
  await press("+ Add child");
  expect(shownAlerts.at(-1)).toMatchObject({ message: "You can add up to 20 children" });
  await press("Start");
  expect(recordNow().children).toBe(children);
  expect(mockOpen).toHaveBeenCalledWith("/onboarding/parent-profile");
});

test("a server that doesn't answer holds the parent for seconds only", async () => {
  jest.useFakeTimers();
  await open(MOTHER);
  mockServer.generateMyId.mockReturnValue(new Promise(() => {}));
  await press("No, not yet");
  expect(mockOpen).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(mockOpen).toHaveBeenCalledWith("/onboarding/parent-profile");
  jest.useRealTimers();
});
