const YEAR_MS = 365.25 * 24 * 60 * 60 * 1000;
const MONTH_MS = 30.44 * 24 * 60 * 60 * 1000;

/** How old a child is for the console's lists; a child that isn't born yet counts as just born. */
export function childAgeText(birthDate: string | undefined, now = Date.now()): string {
  const birth = new Date(birthDate ?? "").getTime();
  if (Number.isNaN(birth)) return "Onbekend";
  const elapsed = Math.max(0, now - birth);
  return `${Math.floor(elapsed / YEAR_MS)} jaar, ${Math.floor((elapsed % YEAR_MS) / MONTH_MS)} maanden`;
}
