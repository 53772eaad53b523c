/*
 * Gathers the small conversions that screens about supervisors and plans share: reading lists and
 * ids that arrive as text, the allowed choices, and the colour that goes with each. The colour
 * getters come from one factory over separate tables and accept any string, so an unexpected value
 * still gets a colour.
 */
import { parseList } from "@/lib/store/records";

/** A list that may arrive as the JSON text of one; what can't be read counts as empty. */
export const listOf = <T>(value: readonly T[] | string | null | undefined): T[] =>
  typeof value === "string" ? parseList<T>(value) : [...(value ?? [])];

export const STATUSES = ["active", "paused", "completed", "archived"] as const;
export const PRIORITIES = ["low", "medium", "high", "urgent"] as const;
export const CATEGORIES = ["behavior", "emotional", "social", "academic", "faith", "health"] as const;
export const NOTE_TYPES = ["feedback", "progress", "guidance", "observation", "milestone", "concern"] as const;

type Color = `#${string}`;
const GREY: Color = "#6B7280";

/**
 * "archived" has no entry and therefore shows in grey.
 */
const STATUS_COLORS: Record<string, Color> = { active: "#3B82F6", paused: "#F59E0B", completed: "#10B981" };
const PRIORITY_COLORS: Record<string, Color> = {
  low: "#10B981",
  medium: "#F59E0B",
  high: "#F97316",
  urgent: "#EF4444",
};
const NOTE_COLORS: Record<string, Color> = {
  progress: "#3B82F6",
  feedback: "#8B5CF6",
  guidance: "#10B981",
  observation: "#F59E0B",
  milestone: "#EC4899",
  concern: "#EF4444",
};

/**
 * Looks at own keys only; a plain lookup of a word like "constructor" would find an inherited
 * member instead of a colour.
 */
const colorIn = (colors: Record<string, Color>) => (value: string) =>
  Object.hasOwn(colors, value) ? colors[value] : GREY;

export const getStatusColor = colorIn(STATUS_COLORS);
export const getPriorityColor = colorIn(PRIORITY_COLORS);
export const getNoteTypeColor = colorIn(NOTE_COLORS);

/**
 * An empty text stays empty.
 */
export const capitalized = (value: string) => value.charAt(0).toUpperCase() + value.slice(1);

/** The number that a route begins with; 0 for none. */
export const idOf = (text: string | undefined) => Math.max(0, Number.parseInt(text ?? "", 10) || 0);
