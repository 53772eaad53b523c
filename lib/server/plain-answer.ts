/**
 * An answer of our server as its types say it: a service may name what is absent, as null. An answer that is null as a
 * whole stays so, and so does an empty column of a table's row ("site_url"): a row that lacks one is no whole row.
 */
export function plainAnswer<T>(json: T): T {
  if (typeof json !== "object" || json === null) return json;
  if (Array.isArray(json)) return json.map(plainAnswer) as T;
  const present = Object.entries(json).filter(([name, member]) => member !== null || name.includes("_"));
  return Object.fromEntries(present.map(([name, member]) => [name, plainAnswer(member)])) as T;
}
