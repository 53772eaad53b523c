/*
 * Plays the phone's silences in memory: `silencer` holds the plan, the mode to go back to and the
 * end of the current silence, while `ringer` holds the mode itself. A new plan replaces the old
 * one and runs `update`, which ends a silence that is due and begins one whose span includes now.
 * `setAlarm` keeps a single timer for the next start or end, which runs `update` again.
 */
import { MINUTE_MS } from "@/constants/time";
import { runAt } from "@/lib/async/run-at";
import type { SilenceAlarm } from "./iqamah-alarm";
import { getAlarmSetting, hasDoNotDisturbAccess } from "./permissions.web";
import { RINGER_MODES, type RingerMode, ringer } from "./ringer.web";

export type { SilenceAlarm };

// Does what the phone's own module does, for as long as the page is open.
export const silencer = {
  /** False for a build without the module. */
  isPresent: true,
  planned: [] as SilenceAlarm[],
  priorMode: null as RingerMode | null,
  silentUntil: 0,
};

export const isAvailable = () => silencer.isPresent;

export async function scheduleSilenceAlarms(entries: SilenceAlarm[]) {
  if (!silencer.isPresent) return 0;
  silencer.planned = entries;
  await update();
  return entries.length;
}

export async function captureRingerModeIfNeeded(minutes: number) {
  if (silencer.isPresent) remember(Date.now() + minutes * MINUTE_MS);
}

export async function consumePriorRingerMode(dueBy = Number.MAX_SAFE_INTEGER) {
  if (silencer.silentUntil > dueBy) return null;
  // Any mode but silent means that the sound was changed meanwhile, so null leaves it alone.
  const mode = ringer.mode === RINGER_MODES.silent ? silencer.priorMode : null;
  silencer.priorMode = null;
  silencer.silentUntil = 0;
  setAlarm();
  return mode;
}

function remember(until: number) {
  // During a silence the earlier mode is kept: an overlapping one would otherwise store silent as
  // the mode to return to.
  if (ringer.mode !== RINGER_MODES.silent) silencer.priorMode = ringer.mode;
  silencer.silentUntil = Math.max(silencer.silentUntil, until);
  setAlarm();
}

async function update() {
  const now = Date.now();
  const endOf = ({ triggerAtMs, durationMinutes }: SilenceAlarm) => triggerAtMs + durationMinutes * MINUTE_MS;
  if (await hasDoNotDisturbAccess()) {
    if (silencer.silentUntil > 0 && silencer.silentUntil <= now) {
      ringer.mode = (await consumePriorRingerMode()) ?? ringer.mode;
    }
    // The start counts and the end doesn't: 20 minutes from 12:00 cover 12:19 but not 12:20.
    const begun = silencer.planned.filter((entry) => entry.triggerAtMs <= now && now < endOf(entry));
    if (begun.length > 0 && (await getAlarmSetting()) === 1) {
      remember(Math.max(...begun.map(endOf)));
      ringer.mode = RINGER_MODES.silent;
    }
  }
  // Begun entries leave the plan; their end lives on in `silentUntil`.
  silencer.planned = silencer.planned.filter(({ triggerAtMs }) => triggerAtMs > now);
  setAlarm();
}

let takeBackTimer = () => {};

function setAlarm() {
  takeBackTimer();
  const times = [...silencer.planned.map(({ triggerAtMs }) => triggerAtMs), silencer.silentUntil];
  const coming = times.filter((time) => time > Date.now());
  if (coming.length > 0) takeBackTimer = runAt(Math.min(...coming), update);
}
