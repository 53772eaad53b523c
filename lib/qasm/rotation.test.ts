/*
 * Plays nights, links and draws through the rotation's functions and checks how amounts are read
 * and written. States grow from `createQasmState` by chained calls, each working on the result of
 * the one before. Where a call must change nothing, `toBe` asks for the very same object, so an
 * equal copy would fail.
 */
import { formatAmount, readAmount } from "./amounts";
import {
  addExpense,
  addWife,
  advance,
  createQasmState,
  currentTurn,
  deleteNightRecord,
  expenseTotalsByWife,
  isQasmState,
  pickWifeForTravel,
  type QasmState,
  recordTravelDraw,
  reorderRotation,
  resetQasm,
  syncWivesFromPartners,
  undoLastNight,
} from "./rotation";

const [a, b, c] = [7, 42, 100].map((id) => ({ id, name: `wife ${id}` }));
const DAY = "2026-03-05";
const nights = (state: QasmState, count: number) => {
  let next = state;
  for (let night = 0; night < count; night++) next = advance(next, {}, DAY);
  return next;
};
const turnOf = (state: QasmState) => currentTurn(state)?.wifeId;

// With two wives the index goes 0, 1, 0. An empty order yields no turn, so `advance` hands back
// its input.
test("the turn goes round, and a gifted night counts like another", () => {
  const first = createQasmState([a, b]);
  const gifted = advance(advance(first, {}, DAY), { gifted: true }, DAY);
  expect(gifted).toMatchObject({ turnIndex: 0, history: [{ wifeId: 7 }, { wifeId: 42, gifted: true }] });
  const nobody = createQasmState([]);
  expect(advance(nobody)).toBe(nobody);
});

// After one night the index is 1, and the seven welcome nights leave it there for 42. Joining
// empties the undo stack, so the night before can't be taken back.
test("a new wife has her seven nights, then the turn is hers whose it was", () => {
  const welcomed = addWife(nights(createQasmState([a, b]), 1), c, "bikr");
  expect(currentTurn(welcomed)).toEqual({ wifeId: c.id, isInitialStay: true, nightsLeftInInitialStay: 7 });
  expect(undoLastNight(welcomed)).toBe(welcomed);
  const after = nights(welcomed, 7);
  expect([turnOf(after), turnOf(nights(after, 1))]).toEqual([b.id, c.id]);

  const undone = undoLastNight(after);
  expect(currentTurn(undone)).toMatchObject({ wifeId: c.id, nightsLeftInInitialStay: 1 });
  expect(undone.history).toHaveLength(7);
  expect(undoLastNight(undone)).toBe(undone);
});

// Three nights of two wives leave the index at 1; index 3 lies just past the log.
test("a corrected log leaves the turn alone, and only the latest night takes the undo with it", () => {
  const state = nights(createQasmState([a, b]), 3);
  expect(deleteNightRecord(state, 0).undoStack).toHaveLength(1);
  expect(deleteNightRecord(state, 2)).toMatchObject({ turnIndex: 1, undoStack: [] });
  expect(deleteNightRecord(state, 3)).toBe(state);
});

describe("when links end or begin", () => {
  const three = createQasmState([a, b, c]);
  test.each([
    ["her turn passes to the next who is there", 1, [a, c], c.id, [7, 100]],
    ["past the end of the order", 2, [b], b.id, [42]],
    ["another's end leaves the turn", 1, [b, c], b.id, [42, 100]],
    ["nobody is left", 1, [], undefined, []],
  ])("%s", (_why, turnIndex, left, turn, order) => {
    // In the first row the search starts at 42, who has gone, and finds 100, now at index 1 of the
    // shorter order.
    const { state } = syncWivesFromPartners({ ...three, turnIndex }, left);
    expect([turnOf(state), state.order]).toEqual([turn, order]);
  });

  // A wife who left stays in `wives` as inactive. She is therefore reported as new, yet `addWife`
  // revives her entry: three wives, not four, with 42 now last.
  test("a name alone keeps the undo, and who comes back is new again", () => {
    const state = nights(three, 1);
    const renamed = syncWivesFromPartners(state, [a, { ...b, name: "Hafsah" }, c]);
    expect(renamed.state).toMatchObject({ undoStack: state.undoStack, wives: [a, { name: "Hafsah" }, c] });
    const gone = syncWivesFromPartners(state, [a, c]).state;
    expect(gone.undoStack).toEqual([]);
    const { state: still, newWives } = syncWivesFromPartners(gone, [a, b, c]);
    expect([newWives, still.order]).toEqual([[b], [7, 100]]);
    expect(addWife(still, b, "thayyib")).toMatchObject({ order: [7, 100, 42], wives: { length: 3 } });
  });
});

// It is 42's turn at index 1; the new order puts her first, so the index follows her to 0.
test("an order holds the same wives, and keeps the turn", () => {
  const state = nights(createQasmState([a, b, c]), 1);
  expect(reorderRotation(state, [7, 42])).toBe(state);
  expect(reorderRotation(state, [42, 100, 7])).toMatchObject({ turnIndex: 0, undoStack: [] });
});

// Wife 7 has left the order but stays in `wives`, as her expense still refers to her. The order
// returns to that of joining: 42 before 100.
test("a reset keeps wives and expenses alone", () => {
  const used = addExpense(nights(createQasmState([a, b, c]), 2), { wifeId: 7, amount: 5 }, DAY);
  const reset = resetQasm(syncWivesFromPartners(reorderRotation(used, [100, 42, 7]), [b, c]).state);
  expect(reset).toMatchObject({ order: [42, 100], turnIndex: 0, history: [], expenses: used.expenses });
  expect(reset.wives).toHaveLength(3);
});

// 0.34 of three wives is 1.02, so index 1. A lot of 1 would give index 3 and is capped at the last
// wife.
test("the lot reaches each wife, and nobody but them", () => {
  expect([0, 0.34, 0.999, 1].map((lot) => pickWifeForTravel([a, b, c], () => lot))).toEqual([7, 42, 100, 100]);
  const { state } = syncWivesFromPartners(createQasmState([a, b]), [b]);
  expect(recordTravelDraw(state, () => 0, DAY).drawHistory).toEqual([{ wifeId: 42, date: DAY }]);
});

test("a stored rotation is known by its form", () => {
  const { undoStack, ...older } = createQasmState([a]);
  expect([older, { ...older, undoStack }, { ...older, turnIndex: "0" }, [], null].map(isQasmState)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});

// Two signs make the first one a thousands mark: "1.250,75" loses its point, then the comma
// becomes the decimal point. A space joins digits only before exactly three more, so "2 1000"
// stays 2.
test.each([
  ["8,75", 8.75],
  ["12.50", 12.5],
  ["1.250,75", 1250.75],
  ["1,250.75", 1250.75],
  ["1.250.000", 1_250_000],
  ["1 250,50", 1250.5],
  ["1'250'000.5", 1_250_000.5],
  ["1٬250,5", 1250.5],
  ["8،75", 8.75],
  ["7 dates, nuts.", 7],
  ["2 1000 each", 2],
  ["8,75.", 8.75],
  ["0", null],
  ["-5", null],
  ["", null],
  ["much", null],
])("an amount typed as '%s'", (typed, expected) => {
  expect(readAmount(typed)).toBe(expected);
});

// 0.1 + 0.2 leaves a tail in floating point, which rounding to hundredths removes.
test("totals have no tail", () => {
  const spent = addExpense(addExpense(createQasmState([a]), { wifeId: 7, amount: 0.1 }), { wifeId: 7, amount: 0.2 });
  expect([...expenseTotalsByWife(spent).values(), 12.5, 8, 3.999].map(formatAmount)).toEqual(["0.3", "12.5", "8", "4"]);
});
