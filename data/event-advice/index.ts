import type { EventAdvice } from "@/lib/family-events/event-advice";
import type { FamilyEventType } from "@/lib/family-events/events";
import { BIRTH } from "./birth";
import { DIVORCE } from "./divorce";
import { MARRIAGE } from "./marriage";
import { PREGNANCY } from "./pregnancy";

export const EVENT_ADVICE: Readonly<Partial<Record<FamilyEventType, EventAdvice>>> = {
  marriage: MARRIAGE,
  divorce: DIVORCE,
  pregnancy: PREGNANCY,
  birth: BIRTH,
};
