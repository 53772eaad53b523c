/*
 * Holds the roles a supervisor can have, with their names in three languages, and looks up the
 * name for one role. The ids are matched exactly, including case, against what the server sends.
 */
import { type Texts, tx } from "@/lib/i18n/tx";

/** What supervisors are besides, as the server names it. */
export const FUNCTION_ROLES: readonly { id: string; label: Texts }[] = [
  { id: "arts", label: ["Arts", "Doctor", "طبيب"] },
  { id: "imam", label: ["Imam", "Imam", "إمام"] },
  { id: "kennisdrager", label: ["Kennisdrager", "Knowledge bearer", "حامل معرفة"] },
  { id: "leraar", label: ["Leraar", "Teacher", "معلم"] },
  { id: "maatschappelijk_werker", label: ["Maatschappelijk werker", "Social worker", "أخصائي اجتماعي"] },
  { id: "moeder", label: ["Moeder", "Mother", "أم"] },
  { id: "opvoedkundige_begeleider", label: ["Opvoedkundige begeleider", "Parenting guide", "مرشد تربوي"] },
  { id: "specialist", label: ["Pedagogisch begeleider", "Educational Supervisor", "مشرف تربوي"] },
  { id: "therapeut", label: ["Therapeut", "Therapist", "معالج"] },
  { id: "vader", label: ["Vader", "Father", "أب"] },
];

/** A role that isn't known shows as the server names it. */
export function getFunctionRoleLabel(roleId: string, language: string): string {
  // The label can't be derived from the id: "specialist" shows as "Educational Supervisor" in
  // English. An id missing from the list, say "coach", comes back unchanged.
  const role = FUNCTION_ROLES.find(({ id }) => id === roleId);
  return role ? tx(language, ...role.label) : roleId;
}
