import type { GlyphName } from "@/constants/glyphs";
import { FAMILY_EVENT_TYPES, type FamilyEventType } from "@/data/event-advice/types";
import type { Texts } from "@/lib/i18n/tx";
import { isRecord, readList, updateList } from "@/lib/store/records";

export const FAMILY_EVENTS_KEY = "@family_events";

export type FamilyEvent = {
  id: string;
  type: FamilyEventType;
  /** "YYYY-MM-DD". */
  dateISO: string;
  note?: string;
};

/** In the order in which the screen offers them. */
export const EVENT_LOOKS: Record<FamilyEventType, { title: Texts; glyph: GlyphName; color: `#${string}` }> = {
  marriage: { title: ["Huwelijk", "Marriage", "زواج"], glyph: "favorite", color: "#C4A35A" },
  pregnancy: { title: ["Zwangerschap", "Pregnancy", "حمل"], glyph: "spa", color: "#16A34A" },
  birth: { title: ["Geboorte", "Birth", "ولادة"], glyph: "child-friendly", color: "#2563EB" },
  divorce: { title: ["Scheiding", "Divorce", "طلاق"], glyph: "link-off", color: "#C62828" },
};

export const isEventType = (type: unknown): type is FamilyEventType =>
  FAMILY_EVENT_TYPES.some((known) => known === type);

const isEvent = (value: unknown): value is FamilyEvent =>
  isRecord(value) && typeof value.id === "string" && isEventType(value.type) && typeof value.dateISO === "string";

/** The events of a stored list, the newest first; those of one day in the order in which they were noted. */
export const eventsOf = (list: unknown[]): FamilyEvent[] =>
  list.filter(isEvent).sort((one, other) => (one.dateISO > other.dateISO ? -1 : one.dateISO < other.dateISO ? 1 : 0));

/** Never fails: what can't be read is an empty list. */
export const loadFamilyEvents = (): Promise<FamilyEvent[]> => readList(FAMILY_EVENTS_KEY).then(eventsOf, () => []);

const createId = () => Date.now().toString(36) + Math.random().toString(36).slice(2, 8);

/** Fails when the phone can't keep it. */
export async function addFamilyEvent(event: Omit<FamilyEvent, "id">): Promise<FamilyEvent> {
  const added = { ...event, id: createId() };
  await updateList<unknown>(FAMILY_EVENTS_KEY, (list) => [...list.filter(isEvent), added]);
  return added;
}

export async function removeFamilyEvent(id: string): Promise<void> {
  await updateList<unknown>(FAMILY_EVENTS_KEY, (list) => list.filter(isEvent).filter((event) => event.id !== id));
}
