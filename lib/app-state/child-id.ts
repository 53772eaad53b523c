/** A child's id follows from its name and birth date, so both parents' phones give the same child the same id. */
export function childIdFrom(name: string | null | undefined, birthDate: string | null | undefined): string {
  const namePart = (name ?? "").trim().toLowerCase().replace(/\s+/g, "_");
  const datePart = (birthDate || "unknown").replaceAll("-", "");
  return `${namePart}_${datePart}`;
}
