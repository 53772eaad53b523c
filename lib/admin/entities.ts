/*
 * Serves the console's lists of families, children, specialists and teachers through one loose
 * entity shape. The type string decides which heading, query and facts are used, and an unknown
 * type still gets a neutral heading and an empty list. Entities come from useEntities, can be
 * narrowed by searchEntities, and are written out by entityTitle and entityHint.
 */
import type { GlyphName } from "@/constants/glyphs";
import { asTyped } from "@/lib/i18n/as-typed";
import { sideBySide } from "@/lib/i18n/bidi";
import type { Texts } from "@/lib/i18n/tx";
import { trpc } from "@/lib/server/trpc";
import type { AdminChild, AdminFamily, AdminSpecialist } from "./records";

/** Whatever the lists hold: each kind has some of these. */
export type Entity = { id: number } & Partial<Omit<AdminFamily & AdminChild & AdminSpecialist, "id">> & {
    title?: string;
    title_ar?: string;
  };

/**
 * A kind added here also needs a query of the same name in useEntities, or its screen has a
 * heading above an empty list.
 */
export const ENTITY_LISTS = {
  families: { title: ["Gezinnen", "Families", "العائلات"], glyph: "family-restroom" },
  children: { title: ["Kinderen", "Children", "الأطفال"], glyph: "child-care" },
  specialists: {
    title: ["Pedagogisch begeleiders", "Educational specialists", "المشرفون التربويّون"],
    glyph: "badge",
  },
  teachers: { title: ["Leraren", "Teachers", "المعلمون"], glyph: "school" },
} satisfies Record<string, { title: Texts; glyph: GlyphName }>;

const UNKNOWN_LIST: { title: Texts; glyph: GlyphName } = { title: ["Lijst", "List", "القائمة"], glyph: "person" };

/**
 * The type is any string, so it is checked before the lookup; an inherited name such as "toString"
 * gets the neutral heading too.
 */
export const entityList = (type: string) =>
  Object.hasOwn(ENTITY_LISTS, type) ? ENTITY_LISTS[type as keyof typeof ENTITY_LISTS] : UNKNOWN_LIST;

/** The list of one type, read anew at each opening of its screen. */
export function useEntities(type: string) {
  // Hooks have to run in the same order at each render, so all four queries are called and only
  // the one that matches the type may fetch.
  const only = (wanted: string) => ({ enabled: type === wanted, refetchOnMount: "always" as const });
  const queries = {
    families: trpc.admin.families.useQuery(undefined, only("families")),
    children: trpc.admin.children.useQuery(undefined, only("children")),
    specialists: trpc.admin.specialists.useQuery(undefined, only("specialists")),
    teachers: trpc.admin.teachers.useQuery(undefined, only("teachers")),
  };
  const isKnown = Object.hasOwn(queries, type);
  const query = queries[type as keyof typeof queries];
  // For a known type, entities is undefined as long as there is no data, which differs from the
  // empty list of an unknown type.
  return isKnown ? { of: query, entities: query.data as Entity[] | undefined } : { of: [], entities: [] };
}

/** Searches all that is known of each, such as a family's code or a child's family. */
export function searchEntities(entities: Entity[], typed: string): Entity[] {
  // A search of only spaces is trimmed to nothing and gives back the same array, unfiltered.
  const text = asTyped(typed.trim());
  return text ? entities.filter((entity) => asTyped(JSON.stringify(entity)).includes(text)) : entities;
}

/**
 * Empty strings are passed over as well as missing values, so an entity with name "" and a title
 * is shown by its title.
 */
export const entityTitle = ({ name, title, title_ar, email }: Entity) => name || title || title_ar || email || "—";

/** What is known of one, in a line. */
export function entityHint(entity: Entity, type: string, tx: PickText): string {
  const { id, publicId } = entity;
  const code = publicId && `${tx("Uniek nummer", "Unique ID", "الرقم المميّز")}: ${publicId}`;
  // Specialists and teachers share the last branch, and an unknown type ends up there as well.
  const facts = type === "families" ? familyFacts : type === "children" ? childFacts : workFacts;
  // The fact functions may return undefined, false or empty text for what isn't known; this filter
  // takes those out, so no separator stands beside a gap.
  const known = [code, `#${id ?? "—"}`, ...facts(entity, tx)].filter((fact): fact is string => Boolean(fact));
  return sideBySide(known, " · ");
}

type PickText = (...texts: Texts) => string;

/**
 * A missing count reads as 0 here, so a family's line has both counts in it.
 */
function familyFacts({ memberCount, childCount, inviteCode }: Entity, tx: PickText) {
  const members = memberCount ?? 0;
  const children = childCount ?? 0;
  return [
    tx(`${members} leden`, `${members} members`, `${members} أفراد`),
    tx(`${children} kinderen`, `${children} children`, `${children} أطفال`),
    inviteCode && `${tx("Code", "Code", "رمز")}: ${inviteCode}`,
  ];
}

/**
 * Only null and undefined leave the age out: a child of age 0 is shown as "0 yrs".
 */
const childFacts = ({ age, gender, familyName }: Entity, tx: PickText) => [
  age != null && tx(`${age} jaar`, `${age} yrs`, `${age} سنة`),
  gender,
  familyName,
];

/**
 * Unlike a family's counts, a missing one is left out here, while a real 0 is shown as "0
 * assigned".
 */
const workFacts = ({ email, assignedCount, planCount }: Entity, tx: PickText) => [
  email,
  assignedCount != null && tx(`${assignedCount} toegewezen`, `${assignedCount} assigned`, `${assignedCount} مُسندة`),
  planCount != null && tx(`${planCount} plannen`, `${planCount} plans`, `${planCount} خطة`),
];
