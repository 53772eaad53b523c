/*
 * Lists what can be told about a child and remembers on the device which of it is chosen
 * beforehand. The choice is stored as a JSON array under one key, written by the save function and
 * read back through parseFields. The same keys decide in share-summary.ts which lines are written.
 */
import type { Texts } from "@/lib/i18n/tx";
import { parseStored } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { setItem } from "@/platform/store";
import type { SectionId } from "./environment";

/**
 * A new environment section enters this type by itself, but SHARE_FIELDS is a plain array: the
 * compiler doesn't notice when a key has no entry there.
 */
export type ShareFieldKey = "name" | "age" | "gender" | Exclude<SectionId, "interests"> | "issues" | "treatment";

type ShareField = { key: ShareFieldKey; group: "profile" | "environment" | "issues"; title: Texts };

/** What a parent can choose to tell about a child, in the order in which it is offered. */
export const SHARE_FIELDS: ShareField[] = [
  { key: "name", group: "profile", title: ["Naam", "Name", "الاسم"] },
  { key: "age", group: "profile", title: ["Leeftijd", "Age", "العمر"] },
  { key: "gender", group: "profile", title: ["Geslacht", "Gender", "الجنس"] },
  { key: "education", group: "environment", title: ["Onderwijs", "Education", "التعليم"] },
  { key: "social", group: "environment", title: ["Sociaal/Gezin", "Social/Family", "اجتماعي/عائلي"] },
  { key: "health", group: "environment", title: ["Gezondheid", "Health", "الصحة"] },
  { key: "personality", group: "environment", title: ["Persoonlijkheid", "Personality", "الشخصية"] },
  { key: "bond_allah", group: "environment", title: ["Band met Allaah", "Bond with Allaah", "الصلة بالله"] },
  { key: "media", group: "environment", title: ["Media & Structuur", "Media & Structure", "الإعلام والهيكل"] },
  { key: "issues", group: "issues", title: ["Aandachtspunten", "Issues", "نقاط الاهتمام"] },
  { key: "treatment", group: "issues", title: ["Behandelplan", "Treatment plan", "خطة العلاج"] },
];

const SHARE_DEFAULT_KEY = "@share_default_fields";
const FIRST_CHOICE: ShareFieldKey[] = ["name", "age", "gender"];

function parseFields(text: string | null): ShareFieldKey[] {
  const fields = parseStored<unknown>(text);
  // Duplicates go and the order stays: ["name","age","name"] becomes ["name","age"]. A stored
  // empty array is a choice too and remains empty; FIRST_CHOICE is for a value that is no array.
  return Array.isArray(fields) ? [...new Set<ShareFieldKey>(fields)] : FIRST_CHOICE;
}

/** What is chosen when a parent begins to share; undefined until it has been read. */
export const useDefaultShareFields = () => useStored(SHARE_DEFAULT_KEY, parseFields);

export const saveDefaultShareFields = (fields: ShareFieldKey[]) => setItem(SHARE_DEFAULT_KEY, JSON.stringify(fields));
