import { noonOf } from "@/lib/calendar/dates";
import { useToday, useUtcToday } from "@/lib/calendar/use-today";
import { calculateAgeInWeeks, calendarAge, programmePlace } from "./age";

// For screens: some stay open past a child's birthday. The programme's weeks turn at midnight UTC.

export const useCalendarAge = (birthDate: string) => calendarAge(birthDate, noonOf(useToday()));
export const useAgeInWeeks = (birthDate: string) => calculateAgeInWeeks(birthDate, new Date(useUtcToday()));
export const useProgrammePlace = (birthDate: string) => programmePlace(birthDate, new Date(useUtcToday()));
