import { tx } from "@/lib/i18n/tx";

/** The categories of upbringing, as the programme sends them, with their Dutch and English names. */
export const GOAL_TYPE_LABELS: Record<string, readonly [nl: string, en: string]> = {
  "1. التربية العقدية": ["1. Geloofsleer", "1. Creed Education"],
  "2. تربية العبادات": ["2. Aanbidding", "2. Worship Education"],
  "3. التربية الاجتماعية": ["3. Sociale opvoeding", "3. Social Education"],
  "4. التربية السلوكية": ["4. Gedragsopvoeding", "4. Behavioral Education"],
  "5. التربية الوجدانية": ["5. Emotionele opvoeding", "5. Emotional Education"],
  "6. التربية البدنية": ["6. Lichamelijke opvoeding", "6. Physical Education"],
  "7. التربية العقلية": ["7. Intellectuele opvoeding", "7. Intellectual Education"],
  "8. التربية الصحية": ["8. Gezondheidsopvoeding", "8. Health Education"],
  "9. التربية الجنسية": ["9. Seksuele opvoeding", "9. Sexual Education"],
  "10. التربية المالية": ["10. Financiële opvoeding", "10. Financial Education"],
  "11. التربية الإعلامية": ["11. Media-opvoeding", "11. Media Education"],
  "12. تربية حل المشاكل ومفادات المشاكل": ["12. Probleemoplossing", "12. Problem Solving"],
  "13. تربية الوقت": ["13. Tijdmanagement", "13. Time Management"],
  "14. تربية الاستدلال العقلي": ["14. Logisch redeneren", "14. Logical Reasoning"],
};

/** A category in the reader's language; one that isn't known stays as it was sent. */
export function getTypeText(type: string, language: string): string {
  const [nl, en] = GOAL_TYPE_LABELS[type] ?? [type, type];
  return tx(language, nl, en, type);
}
