import { utcDate } from "@/lib/calendar/dates";
import { isRecord } from "@/lib/store/records";

/** Where the phone keeps a user's rotation among co-wives. */
export const qasmStorageKey = (userId: number) => `@qasm_state_${userId}` as const;

export type Wife = { id: number; name: string };
export type QasmWife = Wife & { active: boolean };

/** Welcome nights that a newly married wife still has; tonight is one of them. */
export type InitialStay = { wifeId: number; nightsLeft: number };
export type NightRecord = { wifeId: number; date: string; gifted: boolean };
export type DrawRecord = { wifeId: number; date: string };
export type QasmExpense = { wifeId: number; amount: number; note?: string; date: string };
type Turns = { turnIndex: number; initialStayQueue: InitialStay[] };

/** How a husband divides his nights. It exists on his phone only. */
export type QasmState = Turns & {
  /** Everyone whom the rotation ever held, in the order in which they joined. */
  wives: QasmWife[];
  /** The turns of the active wives. `turnIndex` is a place in it. */
  order: number[];
  /** Oldest first, as are draws and expenses. */
  history: NightRecord[];
  drawHistory: DrawRecord[];
  expenses: QasmExpense[];
  /** How the turns stood before the latest night: one step at most. */
  undoStack: Turns[];
};

export type QasmTurn = { wifeId: number; isInitialStay: boolean; nightsLeftInInitialStay: number };

/** Never married before, or married before. */
export type WifeKind = "bikr" | "thayyib";

type Random = () => number;

/** The rotation counts its days in UTC, unlike the cycle. */
const utcToday = () => utcDate(new Date());

export const initialStayNights = (kind: string) => (kind === "bikr" ? 7 : 3);

export function createQasmState(wives: readonly Wife[]): QasmState {
  return {
    wives: wives.map(({ id, name }) => ({ id, name, active: true })),
    order: wives.map(({ id }) => id),
    turnIndex: 0,
    initialStayQueue: [],
    history: [],
    drawHistory: [],
    expenses: [],
    undoStack: [],
  };
}

const regularWife = ({ order, turnIndex }: QasmState): number | undefined => order[turnIndex % order.length];

/** Whether a husband has noted anything in it that he couldn't simply begin anew. */
export const isInUse = ({ history, drawHistory, expenses, initialStayQueue }: QasmState) =>
  [history, drawHistory, expenses, initialStayQueue].some((list) => list?.length > 0);

/** Whose night it is; null without wives. Welcome nights go before the regular turn. */
export function currentTurn(state: QasmState): QasmTurn | null {
  const [stay] = state.initialStayQueue;
  if (stay) return { wifeId: stay.wifeId, isInitialStay: true, nightsLeftInInitialStay: stay.nightsLeft };
  const wifeId = regularWife(state);
  return wifeId === undefined ? null : { wifeId, isInitialStay: false, nightsLeftInInitialStay: 0 };
}

/** The night is over: she had it, or gave it up. */
export function advance(state: QasmState, { gifted = false } = {}, date = utcToday()): QasmState {
  const turn = currentTurn(state);
  if (!turn) return state;
  const { turnIndex, initialStayQueue, order } = state;
  const [stay, ...others] = initialStayQueue;
  return {
    ...state,
    history: [...state.history, { wifeId: turn.wifeId, date, gifted }],
    undoStack: [{ turnIndex, initialStayQueue }],
    // The regular turns wait while a new wife is welcomed.
    turnIndex: stay ? turnIndex : (turnIndex + 1) % order.length,
    initialStayQueue: stay && stay.nightsLeft > 1 ? [{ ...stay, nightsLeft: stay.nightsLeft - 1 }, ...others] : others,
  };
}

export function undoLastNight(state: QasmState): QasmState {
  const before = state.undoStack?.at(-1);
  if (!before || state.history.length === 0) return state;
  return { ...state, ...before, history: state.history.slice(0, -1), undoStack: [] };
}

const withoutItem = <T>(list: T[], index: number) => list.filter((_, at) => at !== index);

/** Corrects the log; the turn stays where it is. */
export function deleteNightRecord(state: QasmState, index: number): QasmState {
  if (!(index in state.history)) return state;
  const isLatest = index === state.history.length - 1;
  return { ...state, history: withoutItem(state.history, index), undoStack: isLatest ? [] : state.undoStack };
}

/** A new wife joins at the end of the order, after her welcome nights. */
export function addWife(state: QasmState, { id, name }: Wife, kind: string): QasmState {
  const known = state.wives.find((wife) => wife.id === id);
  if (known?.active) return state;
  const wife = { id, name, active: true };
  return {
    ...state,
    wives: known ? state.wives.map((each) => (each === known ? wife : each)) : [...state.wives, wife],
    order: [...state.order, id],
    initialStayQueue: [...state.initialStayQueue, { wifeId: id, nightsLeft: initialStayNights(kind) }],
    undoStack: [],
  };
}

/** Brings the rotation in line with his confirmed links. New wives wait until he has said how to welcome them. */
export function syncWivesFromPartners(state: QasmState, spouses: readonly Wife[]) {
  const spouseOf = (id: number) => spouses.find((spouse) => spouse.id === id);
  const isActive = ({ id }: Wife) => state.wives.some((wife) => wife.id === id && wife.active);
  const wives = state.wives.map((wife) => {
    if (!wife.active) return wife;
    const spouse = spouseOf(wife.id);
    return spouse ? { ...wife, name: spouse.name } : { ...wife, active: false };
  });
  const order = state.order.filter(spouseOf);

  // The turn stays with her whose it is, or passes to the next one who is still there.
  const at = state.order.length ? state.turnIndex % state.order.length : 0;
  const fromHer = [...state.order.slice(at), ...state.order.slice(0, at)];
  const turnIndex = Math.max(0, order.indexOf(fromHer.find(spouseOf) ?? -1));
  const isSame = order.length === state.order.length && turnIndex === state.turnIndex;

  return {
    state: {
      ...state,
      wives,
      order,
      turnIndex,
      initialStayQueue: state.initialStayQueue.filter(({ wifeId }) => spouseOf(wifeId)),
      undoStack: isSame ? state.undoStack : [],
    },
    newWives: spouses.filter((spouse) => !isActive(spouse)),
  };
}

/** Takes an order of the same wives. Whose turn it is keeps it. */
export function reorderRotation(state: QasmState, order: readonly number[]): QasmState {
  const sorted = (ids: readonly number[]) => [...ids].sort((one, other) => one - other).join();
  if (sorted(order) !== sorted(state.order)) return state;
  const turnIndex = Math.max(0, order.indexOf(regularWife(state) ?? -1));
  return { ...state, order: [...order], turnIndex, undoStack: [] };
}

const activeWives = ({ wives }: QasmState) => wives.filter(({ active }) => active);

/** Starts the nights and draws anew. The wives and what was spent on them stay. */
export const resetQasm = (state: QasmState): QasmState => ({
  ...createQasmState(activeWives(state)),
  wives: state.wives,
  expenses: state.expenses,
});

/** By lot: each has the same chance. */
export function pickWifeForTravel(wives: readonly Wife[], random: Random = Math.random): number | null {
  if (wives.length === 0) return null;
  return wives[Math.min(Math.floor(random() * wives.length), wives.length - 1)].id;
}

export function recordTravelDraw(state: QasmState, random?: Random, date = utcToday()): QasmState {
  const wifeId = pickWifeForTravel(activeWives(state), random);
  return wifeId === null ? state : { ...state, drawHistory: [...state.drawHistory, { wifeId, date }] };
}

export const deleteDrawRecord = (state: QasmState, index: number): QasmState =>
  index in state.drawHistory ? { ...state, drawHistory: withoutItem(state.drawHistory, index) } : state;

export function addExpense(
  state: QasmState,
  { wifeId, amount, note }: Omit<QasmExpense, "date">,
  date = utcToday(),
): QasmState {
  if (!Number.isFinite(amount)) return state;
  const expense = { wifeId, amount, ...(note && { note }), date };
  return { ...state, expenses: [...state.expenses, expense] };
}

export function expenseTotalsByWife({ expenses }: QasmState): Map<number, number> {
  const totals = new Map<number, number>();
  for (const { wifeId, amount } of expenses) totals.set(wifeId, (totals.get(wifeId) ?? 0) + amount);
  return totals;
}

const LISTS = ["wives", "order", "initialStayQueue", "history", "drawHistory", "expenses"];

/** Whether a stored value is a rotation. */
export const isQasmState = (value: unknown): value is QasmState =>
  isRecord(value) &&
  LISTS.every((name) => Array.isArray(value[name])) &&
  typeof value.turnIndex === "number" &&
  (value.undoStack === undefined || Array.isArray(value.undoStack));
