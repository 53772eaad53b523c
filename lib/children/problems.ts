/*
 * Holds the messages that tell a parent why a child was not saved, each in Dutch, English and
 * Arabic. The form spreads these texts into its translation call, so their order counts. It also
 * compares problems by identity: a copy with the same words would not be recognised.
 */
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

/** Said to whoever has just answered that the two aren't one. */
export const SAME_NAME_AND_DATE: ChildProblem = {
  title: ["Twee kinderen", "Two children", "طفلان"],
  message: [
    "De app houdt kinderen uit elkaar aan hun naam en geboortedatum. Geef een van beide een tweede naam, of pas de datum aan.",
    "The app tells children apart by their name and date of birth. Give one of them a second name, or change the date.",
    "يميّز التطبيق بين الأطفال بالاسم وتاريخ الميلاد. أضف اسمًا ثانيًا لأحدهما، أو عدّل التاريخ.",
  ],
};

/**
 * When an existing child is being changed, handleSave answers this problem by trying to join the
 * two namesakes first, and shows the message only if that gives null.
 */
export const ALREADY_ADDED: ChildProblem = {
  title: ["Al toegevoegd", "Already added", "مُضاف بالفعل"],
  message: [
    "Voeg een geboortedatum toe om kinderen met dezelfde naam te onderscheiden.",
    "Add a date of birth to tell children with the same name apart.",
    "أضف تاريخ ميلاد للتمييز بين طفلين بالاسم نفسه.",
  ],
};
