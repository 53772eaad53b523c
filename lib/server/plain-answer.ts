/**
 * An answer of our server as its types say it: a service may name what is absent, as null. An answer that is null as a
 * whole stays so.
 */
export function plainAnswer<T>(json: T): T {
  if (typeof json !== "object" || json === null) return json;
  if (Array.isArray(json)) return json.map(plainAnswer) as T;
  const present = Object.entries(json).filter(([, member]) => member !== null);
  return Object.fromEntries(present.map(([name, member]) => [name, plainAnswer(member)])) as T;
}
