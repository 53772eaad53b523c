/*
 * Runs one test body over several screens with a form. Each story gives the steps: the user types,
 * another phone changes the same record while the form is still open, and then the user saves. The
 * order matters, because the outside change has to land between typing and saving. At the end the
 * phone's record must hold both the typed answer and the change from elsewhere.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { aFamily } from "@/lib/app-state/testing";
import type { AppState, ChildEnvironment } from "@/lib/app-state/types";
import SettingsScreen from "@/screens/(tabs)/settings";
import EnvironmentScreen from "@/screens/child/environment";
import { openScreen, press, type } from "@/tests/screen";

type Actions = Awaited<ReturnType<typeof openScreen>>["actions"];

type Story = {
  screen: ReactElement;
  route: string;
  type: () => unknown;
  /** What comes from another phone while the form stands open. */
  elsewhere: (actions: Actions) => unknown;
  save: string;
  record: object;
};

/**
 * The cast lets a story name just the answers it is about. The childId is the one that the route
 * of the surroundings form asks for.
 */
const environment = (answers: Partial<ChildEnvironment>) => ({ childId: "adam", ...answers }) as ChildEnvironment;

const stories: Record<string, Story> = {
  "the address": {
    screen: <SettingsScreen />,
    route: "/settings",
    async type() {
      await press("Address");
      await type("Street & House number", "Main Street 12");
    },
    elsewhere: (actions) => actions.updateParentProfile({ country: "Marokko" }),
    save: "Save Address",
    record: { parentProfile: { streetHouseNumber: "Main Street 12", country: "Marokko" } },
  },
  "a child's surroundings": {
    screen: <EnvironmentScreen />,
    route: "/child/environment?id=adam",
    type: () => fireEvent.press(within(screen.getByLabelText("friends")).getByRole("radio", { name: "Few friends" })),
    // Both sides answer "friends" and the saved form wins with "weinig_vrienden"; "hobbies" wasn't
    // touched in the form, so "Swimming" must replace the "Football" that the form was opened
    // with.
    elsewhere: (actions) => actions.updateEnvironment(environment({ friends: "geen_vrienden", hobbies: "Swimming" })),
    save: "Fill in later",
    record: { environments: [{ friends: "weinig_vrienden", hobbies: "Swimming" }] },
  },
};

test.each(Object.entries(stories))(
  "a form that stood open puts nothing old over what is new: %s",
  async (_what, story) => {
    const record: Partial<AppState> = {
      ...aFamily("Adam"),
      environments: [environment({ friends: "", hobbies: "Football" })],
    };
    const phone = await openScreen(story.screen, {
      account: "new@veltari.test",
      language: "en",
      route: story.route,
      record,
    });
    await story.type();
    await act(async () => story.elsewhere(phone.actions));
    await press(story.save);
    // Fields that a story doesn't name are ignored, but an array must match in length, so a save
    // that added a second environment would fail here.
    expect(phone.record()).toMatchObject(story.record);
  },
);
