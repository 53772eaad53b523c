import { useEffect, useState } from "react";
import { useInView } from "@/lib/async/use-in-view";
import { noonOf } from "@/lib/calendar/dates";
import { getIslamicDay } from "@/lib/calendar/hijri";
import { isoDateInTimezone } from "@/lib/calendar/zones";
import type { CalcMethod } from "@/lib/prayer/methods";
import type { PrayerLocation } from "@/lib/prayer/place";
import { calculatePrayerTimes, type PrayerTimes } from "@/lib/prayer/times";
import { useExcusedDays } from "@/lib/prayer/use-excused-days";
import { usePreferences } from "@/lib/store/preferences";
import { useStored } from "@/lib/store/use-stored";
import { appointments, eventsOn } from "./appointments";
import { parseISODate } from "./calendar-grid";
import { type Span, shiftedDay } from "./calendar-labels";
import { DEFAULT_PRAYER_CONFLICT_PREFS, isInTheWay, NO_WARNINGS, prayerConflictPrefs } from "./prayer-conflicts";
import { programItems } from "./programme";
import { useActivityEditor } from "./use-activity-editor";
import { useAppointmentEditor } from "./use-appointment-editor";

export const PLANNER_VIEWS = ["day", "week", "month", "year", "program"] as const;
export type PlannerView = (typeof PLANNER_VIEWS)[number];

export const PROGRAM_MODES = ["daily", "weekly"] as const;
export type ProgramMode = (typeof PROGRAM_MODES)[number];

/** The times of a day "YYYY-MM-DD" at the place to pray by; none without a place. */
export const prayerTimesOn = (day: string, place: PrayerLocation | null, method: CalcMethod): PrayerTimes | null =>
  place && calculatePrayerTimes(noonOf(day), place.lat, place.lng, method, place.tz);

/** The day that counts as today: from maghrib on, the next one. */
export function computeEffectiveToday(now: Date, place: PrayerLocation | null, method: CalcMethod): string {
  const times = prayerTimesOn(isoDateInTimezone(now, place?.tz), place, method);
  return getIslamicDay(now, times?.maghrib, place?.tz);
}

type Options = {
  place: PrayerLocation | null;
  method: CalcMethod;
  /** What the route asks for. */
  date?: string;
  view?: string;
};

export type Planner = ReturnType<typeof usePlanner>;

/** What the planner shows, and every way to change that. */
export function usePlanner({ place, method, ...route }: Options) {
  const asked = route.date ? parseISODate(route.date) : null;
  const [moment, setMoment] = useState(() => new Date());
  const [selectedDate, select] = useState(() => asked ?? computeEffectiveToday(moment, place, method));
  const [view, show] = useState(() => PLANNER_VIEWS.find((each) => each === route.view) ?? "month");
  const [programMode, setProgramMode] = useState<ProgramMode>("daily");

  // An alarm that is tapped leads to its own day, also when the planner is open.
  const [followed, setFollowed] = useState(asked);
  if (asked !== followed) {
    setFollowed(asked);
    if (asked) select(asked);
  }

  // Today doesn't move under the user's eyes, but it is right at each return.
  const isInView = useInView();
  useEffect(() => {
    if (isInView) setMoment(new Date());
  }, [isInView]);
  const effectiveToday = computeEffectiveToday(moment, place, method);

  const storedEvents = useStored(appointments.key, appointments.parse);
  const storedItems = useStored(programItems.key, programItems.parse);
  const events = storedEvents ?? [];
  const conflictPrefs = usePreferences(prayerConflictPrefs) ?? DEFAULT_PRAYER_CONFLICT_PREFS;
  const isExcused = useExcusedDays();
  const conflictPrefsOn = (day: string) => (isExcused(day) ? NO_WARNINGS : conflictPrefs);

  const spans: Record<PlannerView, Span> = {
    day: "day",
    week: "week",
    month: "month",
    year: "year",
    program: programMode === "daily" ? "day" : "week",
  };
  const span = spans[view];

  return {
    selectedDate,
    select,
    effectiveToday,
    view,
    show,
    programMode,
    setProgramMode,
    /** How much of the calendar the view shows, and by how much the arrows move. */
    span,
    shift: (direction: 1 | -1) => select(shiftedDay(selectedDate, span, direction)),
    times: prayerTimesOn(selectedDate, place, method),
    timesOn: (other: string) => prayerTimesOn(other, place, method),
    hasPlace: place !== null,
    /** From prayer and fasting: nothing on such a day calls her to either. */
    isExcused,
    conflictPrefs,
    /** Whether an activity on a day with these prayer times collides with one, as far as the user wants to know. */
    collides: (day: string, activity: Parameters<typeof isInTheWay>[1], times: PrayerTimes | null) =>
      isInTheWay(day, activity, times, conflictPrefsOn(day)),
    programme: storedItems ?? [],
    /** Before that nobody can say that nothing is planned. */
    isRead: storedEvents !== undefined && storedItems !== undefined,
    dayEvents: eventsOn(events, selectedDate),
    /** The days on which something is planned. */
    eventDays: new Set(events.map(({ dateISO }) => dateISO)),
    appointment: useAppointmentEditor({ selectedDate, select, place, method, conflictPrefsOn }),
    activity: useActivityEditor(),
  };
}
