/*
 * Gathers the separate advice objects into one table, so that callers can look them up by event
 * type.
 */
import { BIRTH } from "./birth";
import { DIVORCE } from "./divorce";
import { MARRIAGE } from "./marriage";
import { PREGNANCY } from "./pregnancy";
import type { EventAdvice, FamilyEventType } from "./types";

/**
 * Partial lets a family event type have no entry, so a lookup can give undefined and callers have
 * to allow for that. Readonly bars reassigning entries at compile time only; it doesn't freeze the
 * object. File each object under the key that its own type field names, as with birth and BIRTH.
 */
export const EVENT_ADVICE: Readonly<Partial<Record<FamilyEventType, EventAdvice>>> = {
  marriage: MARRIAGE,
  divorce: DIVORCE,
  pregnancy: PREGNANCY,
  birth: BIRTH,
};
