/**
 * An answer of our server as its types say it: a service may name what is absent, as null, also in a list. An answer that
 * is null as a whole stays so, and so do the empty columns of a table's row, which is known by names like "site_url": a
 * row that lacks one is no whole row.
 */
export function plainAnswer<T>(json: T): T {
  if (typeof json !== "object" || json === null) return json;
  if (Array.isArray(json)) return json.filter((item) => item !== null).map(plainAnswer) as T;
  const members = Object.entries(json);
  const isRow = members.some(([name]) => name.includes("_"));
  const present = isRow ? members : members.filter(([, member]) => member !== null);
  const plain = ([name, member]: [string, unknown]) => [
    name,
    plainAnswer(name === "translations" ? inTheirPlaces(member) : member),
  ];
  return Object.fromEntries(present.map(plain)) as T;
}

/** Translated texts are known by their place, which one that is absent keeps. */
const inTheirPlaces = (list: unknown) =>
  Array.isArray(list) && list.some((item) => typeof item === "string") ? list.map((item) => item ?? "") : list;
