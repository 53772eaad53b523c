import type { GlyphName } from "@/constants/glyphs";
import type { Texts } from "@/lib/i18n/tx";
import type { PlanType } from "./appointments";

export const PLAN_TYPES: readonly { value: PlanType; glyph: GlyphName; title: Texts }[] = [
  { value: "event", glyph: "event", title: ["Gebeurtenis", "Event", "حدث"] },
  { value: "task", glyph: "task-alt", title: ["Taak", "Task", "مهمة"] },
  { value: "worship", glyph: "mosque", title: ["Aanbidding", "Worship", "عبادة"] },
];

/** Minutes before the start; every other number is a choice of the user's own. */
export const REMINDERS: readonly { value: number | null; title: Texts }[] = [
  { value: null, title: ["Geen", "None", "بدون"] },
  { value: 0, title: ["Op tijd", "At time", "في الوقت"] },
  { value: 5, title: ["5 min", "5 min", "٥ دقائق"] },
  { value: 15, title: ["15 min", "15 min", "١٥ دقيقة"] },
  { value: 30, title: ["30 min", "30 min", "٣٠ دقيقة"] },
  { value: 60, title: ["60 min", "60 min", "٦٠ دقيقة"] },
];

export const isUsualReminder = (minutes: number | null) => REMINDERS.some(({ value }) => value === minutes);

/** By which the user tells plans apart, each with its name for who can't see it. */
export const PLAN_COLORS: readonly { value: `#${string}`; title: Texts }[] = [
  { value: "#1B4332", title: ["Donkergroen", "Dark green", "أخضر داكن"] },
  { value: "#C4A35A", title: ["Goud", "Gold", "ذهبي"] },
  { value: "#2563EB", title: ["Blauw", "Blue", "أزرق"] },
  { value: "#C62828", title: ["Rood", "Red", "أحمر"] },
  { value: "#5E35B1", title: ["Paars", "Purple", "بنفسجي"] },
  { value: "#00897B", title: ["Turkoois", "Teal", "فيروزي"] },
];
