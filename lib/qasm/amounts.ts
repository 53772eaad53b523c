/** The amount that a text begins with, however people part it; null when there is none above 0. */
export function readAmount(text: string): number | null {
  const joined = text.replace(/(\d)[\s'’٬](?=\d{3}(?!\d))/g, "$1").replaceAll("،", ",");
  const [number = ""] = joined.match(/^\s*(\d[\d.,]*\d|[\d.,]+)/) ?? [];
  // Of "1.250,75" and "1.250.000" the first sign only parts off the thousands.
  const [first = "", ...others] = number.match(/[.,]/g) ?? [];
  const thousands = others.length > 0 ? first : "";
  const amount = Number.parseFloat(number.replaceAll(thousands, "").replace(",", "."));
  return Number.isFinite(amount) && amount > 0 ? amount : null;
}

/** At most two decimals, and none that say nothing. */
export const formatAmount = (amount: number) => String(Math.round(amount * 100) / 100);
