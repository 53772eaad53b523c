import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { useToday } from "@/lib/calendar/use-today";
import { ownChildrenForViewer } from "@/lib/children/parents";
import { FAMILY_EVENTS_KEY, parseFamilyEvents } from "@/lib/family-events/events";
import { useStored } from "@/lib/store/use-stored";
import { setItem } from "@/platform/store";
import type { HaidSettings } from "./cycle-data";
import { unknownBirth } from "./recent-birth";
import { useCycleChanges } from "./use-cycle-changes";

/** The birth that she said isn't hers. */
const DECLINED_KEY = "@haid_declined_birth";

/** What she can be to a child that somebody else gave birth to. */
const NOT_BORN_TO = ["stepmother", "guardian"];

const asIs = (text: string | null) => text;
const loggedBirths = (text: string | null) =>
  parseFamilyEvents(text).flatMap(({ type, dateISO }) => (type === "birth" ? dateISO : []));

/**
 * A birth of which the family's record or her life events know and her tracker doesn't, with what she can answer; null
 * when there is nothing to ask.
 */
export function useUnknownBirth(settings: HaidSettings) {
  const { user } = useAuth();
  const { children, parentProfile } = useAppState().state;
  const today = useToday();
  const logged = useStored(FAMILY_EVENTS_KEY, loggedBirths);
  const declined = useStored(DECLINED_KEY, asIs);
  const { save, isSaving } = useCycleChanges();
  if (!logged || declined === undefined) return null;

  const own = ownChildrenForViewer(children, parentProfile.gender, user?.id);
  const born = own.flatMap(({ relationship = "", birthDate }) => (NOT_BORN_TO.includes(relationship) ? [] : birthDate));
  const date = unknownBirth([...born, ...logged], settings, today);
  if (!date || date === declined) return null;
  return {
    date,
    isSaving,
    takeOver: () => save({ birthDate: date }),
    decline: () => setItem(DECLINED_KEY, date),
  };
}
