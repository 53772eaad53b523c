import type { Texts } from "@/lib/i18n/tx";

/** Why a child can't be saved as it was entered. */
export type ChildProblem = { title: Texts; message: Texts };

export const NAME_MISSING: ChildProblem = {
  title: ["Naam vereist", "Name required", "الاسم مطلوب"],
  message: ["Vul de naam van het kind in", "Please enter the child's name", "يرجى إدخال اسم الطفل"],
};

export const MOTHER_MISSING: ChildProblem = {
  title: ["Kies de moeder", "Choose the mother", "اختر الأم"],
  message: [
    "Selecteer welke van uw echtgenotes de moeder van dit kind is.",
    "Select which of your wives is this child's mother.",
    "اختر أي من زوجاتك هي أم هذا الطفل.",
  ],
};

export const ALREADY_ADDED: ChildProblem = {
  title: ["Al toegevoegd", "Already added", "مُضاف بالفعل"],
  message: [
    "Voeg een geboortedatum toe om kinderen met dezelfde naam te onderscheiden.",
    "Add a date of birth to tell children with the same name apart.",
    "أضف تاريخ ميلاد للتمييز بين طفلين بالاسم نفسه.",
  ],
};
