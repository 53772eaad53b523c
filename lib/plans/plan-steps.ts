import type { ActionPlanPhase, ActionPlanStep } from "@/lib/app-state/types";
import { isArabicSectionHeading } from "./plan-text";

const NUMBERED = /^\s*(?:\*\*)?\s*(?:[0-9]+|[٠-٩]+)[.)\-\s]+(.+)$/;
const BULLET = /^\s*[-*•]\s+(.+)$/;
const WEEK = /(?:الأسبوع|Week|Fase|المرحلة)\s*([0-9]+)/i;
const SHORTEST_STEP = 6;
const DAYS = 7;

const clean = (text: string) => text.replaceAll("*", "").replace(/#+\s*/g, "").replace(/_{2,}/g, "").trim();

/** Tells apart the steps of one moment. */
let stepsMade = 0;

/** The steps of a text: its numbered lines and the bullets after them, or its bullets when nothing is numbered. */
export function extractSteps(text: string): ActionPlanStep[] {
  const numbered: ActionPlanStep[] = [];
  const bullets: ActionPlanStep[] = [];
  let hasNumbers = false;
  let open: string | null = null;

  function close() {
    if (open && open.length >= SHORTEST_STEP) {
      (hasNumbers ? numbered : bullets).push({ id: `step_${Date.now()}_${++stepsMade}`, text: open });
    }
    open = null;
  }

  for (const line of text.split("\n")) {
    const number = NUMBERED.exec(line);
    const step = number ?? BULLET.exec(line);
    const words = clean(step ? step[1] : line);
    if (step) {
      close();
      hasNumbers ||= number !== null;
      open = words;
    } else if (!words || words.endsWith(":") || isArabicSectionHeading(words)) close();
    else if (open !== null) open = `${open} ${words}`.trim();
  }
  close();
  return hasNumbers ? numbered : bullets;
}

/** A plan's steps by week, each with a day of it. A text that names no weeks gives one, whose steps have no day. */
export function parseActionPlanSteps(text: string, language: string): ActionPlanPhase[] {
  const label = (week: string) => (language === "ar" ? `الأسبوع ${week}` : `Week ${week}`);
  // A number and what follows it, in turn.
  const [before, ...weeks] = text.split(new RegExp(WEEK, "gi"));
  if (weeks.length === 0) {
    const steps = extractSteps(text);
    return steps.length > 0 ? [{ phase: label("1"), steps }] : [];
  }
  const phases: ActionPlanPhase[] = [];
  for (let at = 0; at < weeks.length; at += 2) {
    phases.push({ phase: label(weeks[at]), steps: extractSteps(weeks[at + 1]) });
  }
  phases[0].steps.unshift(...extractSteps(before));
  return phases.filter(({ steps }) => steps.length > 0).map(({ phase, steps }) => ({ phase, steps: spread(steps) }));
}

/** Over the days of a week, as evenly as whole steps allow. */
function spread(steps: ActionPlanStep[]): ActionPlanStep[] {
  const aDay = Math.ceil(steps.length / DAYS);
  return steps.map((step, place) => ({ ...step, day: Math.min(DAYS, Math.floor(place / aDay) + 1) }));
}
