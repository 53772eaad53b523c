/*
 * Tests the plan renderer through a rendered screen and the stored list of ticks: first that
 * outside changes and old entries survive a tap, then that numbered tasks in bold become
 * checkboxes. Sections start closed, so each test opens one before it presses a task.
 */
import { act, screen } from "@testing-library/react-native";
import { planProgressKey } from "@/lib/plans/plan-store";
import { readList, updateList } from "@/lib/store/records";
import { openScreen, press } from "@/tests/screen";
import { TreatmentPlanRenderer } from "./treatment-plan-renderer";

const PLAN = "# Parent tasks\n- Lees elke avond voor\n- Bid samen in huis\n# Later\n- Zeg Allaah is groot";
/**
 * Built from the same id that the renderer gets as issueId; otherwise the test would read and
 * change another list than the component.
 */
const KEY = planProgressKey("issue");

test("ticks are shared by all screens that show the plan, and each tap changes its own task only", async () => {
  const progress = jest.fn();
  await openScreen(<TreatmentPlanRenderer planText={PLAN} issueId="issue" onProgressChange={progress} />, {
    language: "en",
    stored: { [KEY]: '["task-1","gone"]' },
  });
  // Of the two stored entries only task-1 counts: it stands for the second task, counted from 0,
  // which is checked further on. The entry "gone" belongs to no task and must not raise the count.
  screen.getByText("1/3 completed");
  // The text has to match in full, so this finds the badge of the section's owner and not the
  // heading "Parent tasks".
  screen.getByText("Parent");
  expect(progress.mock.calls).toEqual([[1, 3]]);

  await press(/^Parent tasks/);
  expect(screen.getByRole("checkbox", { name: "Bid samen in huis" })).toBeChecked();
  // Another screen ticks a task meanwhile.
  await act(() => updateList<string>(KEY, (keys) => [...keys, "task2-0-Zeg الله is groot"]));
  // Reaches 3 of 3 only if the tap adds to the list as it is in the store, including the tick made
  // outside this screen a moment earlier.
  await press("Lees elke avond voor", "checkbox");
  screen.getByText("3/3 completed");
  await press("Bid samen in huis", "checkbox");
  expect(progress).toHaveBeenLastCalledWith(2, 3);
  // Unticking removed task-1, the older form of that task's key, while the unknown "gone" stayed
  // and the new tick was added at the end.
  expect(await readList(KEY)).toEqual(["gone", "task2-0-Zeg الله is groot", "task2-0-Lees elke avond voor"]);
});

test("a plan whose tasks the AI marked as bold has a box for each of them", async () => {
  const plan = "**1. Lees elke avond voor**\n**2. Bid samen in huis**\n3. Eet samen aan tafel";
  await openScreen(<TreatmentPlanRenderer planText={plan} issueId="issue" />, { language: "nl" });
  await press(/^Inleiding/);
  for (const task of ["Lees elke avond voor", "Bid samen in huis", "Eet samen aan tafel"])
    await press(task, "checkbox");
  // The same count appears twice, once for the whole plan and once for its only section, which
  // proves that all three tasks landed there.
  expect(screen.getAllByText("3/3 voltooid")).toHaveLength(2);
});
