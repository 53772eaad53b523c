import { type Language, tx } from "@/lib/i18n/tx";

const KAABA = { lat: 21.4225, lng: 39.8262 };
const DEGREE = Math.PI / 180;

/** Degrees clockwise from true north, 0 up to 360, in which the shortest way from a place to the Kaaba begins. */
export function calculateQiblaAngle(lat: number, lng: number): number {
  const ahead = (KAABA.lng - lng) * DEGREE;
  const north = Math.cos(lat * DEGREE) * Math.tan(KAABA.lat * DEGREE) - Math.sin(lat * DEGREE) * Math.cos(ahead);
  return (Math.atan2(Math.sin(ahead), north) / DEGREE + 360) % 360;
}

/** With one decimal; what rounds up to a full turn is north again. */
export const formatBearing = (bearing: number) => `${((Math.round(bearing * 10) % 3600) / 10).toFixed(1)}°`;

const POINTS = [
  ["Noord", "North", "شمال"],
  ["Noordoost", "Northeast", "شمال شرق"],
  ["Oost", "East", "شرق"],
  ["Zuidoost", "Southeast", "جنوب شرق"],
  ["Zuid", "South", "جنوب"],
  ["Zuidwest", "Southwest", "جنوب غرب"],
  ["West", "West", "غرب"],
  ["Noordwest", "Northwest", "شمال غرب"],
] as const;

export function getCardinalDirection(bearing: number, language: Language): string {
  const [nl, en, ar] = POINTS[Math.round(bearing / 45) % 8];
  return tx(language, nl, en, ar);
}
