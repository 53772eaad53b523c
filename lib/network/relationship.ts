import { type Texts, tx } from "@/lib/i18n/tx";

const LABELS = {
  formerWife: ["Ex-vrouw", "Ex-wife", "مطلَّقة"],
  formerHusband: ["Ex-man", "Ex-husband", "مطلَّق"],
  coWife: ["Mede-echtgenote", "Co-wife", "الأخت الشريكة"],
  wife: ["Echtgenote", "Wife", "الزوجة"],
  husband: ["Echtgenoot", "Husband", "الزوج"],
  mother: ["Moeder", "Mother", "الأم"],
  father: ["Vader", "Father", "الأب"],
  coParent: ["Mede-ouder", "Co-parent", "شريك التربية"],
} satisfies Record<string, Texts>;

function labelOf(relationship: string, isMan: boolean, wasDivorced: boolean): keyof typeof LABELS {
  if (wasDivorced) return isMan ? "formerWife" : "formerHusband";
  switch (relationship) {
    case "cowife":
      return "coWife";
    case "partner":
    case "parent":
      return isMan ? "wife" : "husband";
    case "biological_mother":
    case "stepmother":
      return "mother";
    case "biological_father":
    case "stepfather":
      return "father";
    default:
      return "coParent";
  }
}

/** What a linked person is to the viewer, by the code of their relationship. */
export const getRelationshipLabel = (
  relationship: string,
  language: string,
  viewerGender: string,
  wasDivorced = false,
): string => tx(language, ...LABELS[labelOf(relationship, viewerGender === "man", wasDivorced)]);
