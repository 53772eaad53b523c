import { screen } from "@testing-library/react-native";
import { EMOTION_PATH } from "@/data/emotion-path";
import EmotionPathScreen from "@/screens/emotion-path";
import { keptItems, openScreen, press } from "@/tests/screen";

const open = (more = {}) => openScreen(<EmotionPathScreen />, { route: "/emotion-path", language: "en", ...more });
const [first, , third] = EMOTION_PATH.weeks;
const head = (week: typeof first) => new RegExp(`^${week.week}? ?${week.title.en}`);

test("a week that is done opens the one after the next, from the next visit on", async () => {
  await open();
  await press(head(first));
  for (const task of [...first.parent_tasks, ...first.child_tasks]) await press(task.en, "checkbox");
  screen.getByText("100%");
  screen.getByText("Week 1 of 7");
  await press(head(third));
  expect(screen.queryByText(third.focus.en)).toBeNull();

  await open({ stored: await keptItems() });
  screen.getByText("Week 2 of 7");
  await press(head(third));
  screen.getByText(third.focus.en);
});
