import type { GlyphName } from "@/constants/glyphs";
import { FAMILY_EVENT_TYPES, type FamilyEventType } from "@/data/event-advice/types";
import type { Texts } from "@/lib/i18n/tx";
import { createEntryList } from "@/lib/store/entry-list";

export type FamilyEvent = {
  id: string;
  type: FamilyEventType;
  /** "YYYY-MM-DD". */
  dateISO: string;
  note?: string;
  /** The user has said that this divorce was pronounced, and what was kept about the marriage has gone. */
  isOver?: boolean;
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

const events = createEntryList<FamilyEvent>(
  "@family_events",
  ({ type, dateISO }) => isEventType(type) && typeof dateISO === "string",
);

export const FAMILY_EVENTS_KEY = events.key;

/** Those of one day stay in the order in which they were noted. */
const newestFirst = (list: FamilyEvent[]) =>
  list.sort((one, other) => (one.dateISO > other.dateISO ? -1 : one.dateISO < other.dateISO ? 1 : 0));

/** For `useStored`. */
export const parseFamilyEvents = (text: string | null) => newestFirst(events.parse(text));

/** Never fails: what can't be read is an empty list. */
export const loadFamilyEvents = () => events.load().then(newestFirst);

/** They fail when the phone can't keep the change. */
export const { add: addFamilyEvent, update: updateFamilyEvent, remove: removeFamilyEvent } = events;
