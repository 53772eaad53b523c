/*
 * Lists the ready-made audiences of the broadcast screen, with their labels and, where everybody
 * gets the same message, its Arabic words from the templates. Choosing one makes applyCategory in
 * broadcast-form.ts fill the form; sending it passes on the key and not the words, as
 * buildSendPayload shows.
 */
import type { Texts } from "@/lib/i18n/tx";
import { BROADCAST_TEMPLATES } from "./broadcast-templates";

/** A ready-made audience, with a message of a fixed form. */
export type BroadcastCategory = {
  /**
   * The three "incomplete" keys are also the names of flags in the broadcast form, and
   * applyCategory switches on the one that matches. The fourth has no such flag: audienceOf adds
   * it to the audience from the chosen category.
   */
  key: "incompleteAnalytical" | "incompleteChildren" | "incompletePersonal" | "notLinkedSpouse";
  label: Texts;
  description: Texts;
  /**
   * While this is false, buildSendPayload answers "not-ready" and applyCategory leaves title and
   * text empty.
   */
  sendReady: boolean;
  /** Absent where each recipient gets other words. */
  titleAr?: string;
  /**
   * Comes together with titleAr or not at all. Without them the form's title and text become
   * empty, which doesn't stop the sending, as a chosen category skips the check for typed words.
   */
  bodyAr?: string;
  /** Why it can't be sent yet. */
  pendingNote?: Texts;
};

/**
 * Position 2 is the Arabic text in each set of texts. Spreading the result into a category fills
 * both optional fields at once.
 */
const inArabic = ({ title, body }: { title: Texts; body: Texts }) => ({ titleAr: title[2], bodyAr: body[2] });

/**
 * The two entries without a template, for children and spouses, depend on the recipient: one names
 * the child, the other follows the recipient's gender.
 */
export const BROADCAST_CATEGORIES: readonly BroadcastCategory[] = [
  {
    key: "incompleteAnalytical",
    label: ["Analytisch profiel niet afgerond", "Analytical profile incomplete", "لم يُكمل الملف التحليلي"],
    description: [
      "Gebruikers die de stappen van de diagnose / het volledige analytische profiel niet hebben afgerond.",
      "Users who have not finished the diagnosis / full analytical profile steps.",
      "مستخدمون لم يُنهوا خطوات التشخيص/الملف التحليلي الكامل.",
    ],
    sendReady: true,
    ...inArabic(BROADCAST_TEMPLATES.incompleteAnalytical),
  },
  {
    key: "incompleteChildren",
    label: ["Kindprofiel onvolledig", "Child profile incomplete", "ملف الطفل غير مكتمل"],
    description: [
      "Gebruikers met een kind wiens profiel onvolledig is — het bericht noemt per ontvanger de naam van het kind.",
      "Users with a child whose profile is incomplete — the message names that child for each recipient.",
      "مستخدمون لديهم طفل لم يكتمل ملفه — الرسالة تذكر اسمه تحديدًا لكل مستلم.",
    ],
    sendReady: true,
  },
  {
    key: "incompletePersonal",
    label: ["Persoonsgegevens niet ingevuld", "Personal details missing", "لم يُدخل بياناته الشخصية"],
    description: [
      "Gebruikers die de basisgegevens (identiteit en adres) niet hebben ingevuld.",
      "Users who have not completed their basic identity and address details.",
      "مستخدمون لم يُكملوا بيانات الهوية والعنوان الأساسية.",
    ],
    sendReady: true,
    ...inArabic(BROADCAST_TEMPLATES.incompletePersonal),
  },
  {
    key: "notLinkedSpouse",
    label: ["Partnerprofiel niet gekoppeld", "Spouse profile not linked", "لم يربط ملف الزوج/الزوجة"],
    description: [
      "Getrouwde gebruikers die het profiel van hun echtgenoot/echtgenote nog niet hebben gekoppeld — de formulering volgt het geslacht van de ontvanger.",
      "Married users who have not yet linked their spouse's profile — worded for the recipient's gender.",
      "مستخدمون متزوجون لم يربطوا ملف الزوج/الزوجة بعد — بصيغة تراعي جنس المستلم (له/لها).",
    ],
    sendReady: true,
  },
];

/** A category that this version doesn't know is shown by its key. */
export const categoryLabel = (key: string): Texts =>
  BROADCAST_CATEGORIES.find((category) => category.key === key)?.label ?? [key, key, key];
