/** The amount that a text begins with; null when there is none above 0. A comma is read like a point. */
export function readAmount(text: string): number | null {
  const [number = ""] = text.match(/^\s*(\d[\d.,]*\d|[\d.,]+)/) ?? [];
  // Of "1.250,75" the first sign only parts off the thousands.
  const thousands = number.includes(",") && number.includes(".") ? number.match(/[.,]/)![0] : "";
  const amount = Number.parseFloat(number.replaceAll(thousands, "").replace(",", "."));
  return Number.isFinite(amount) && amount > 0 ? amount : null;
}

/** At most two decimals, and none that say nothing. */
export const formatAmount = (amount: number) => String(Math.round(amount * 100) / 100);
