type Phrase = [latin: RegExp, arabic: string, inPlansOnly?: true];

/** Words that the server's AI writes in Latin letters, whole phrases before the words in them. */
const PHRASES: Phrase[] = [
  [/\bIn shaa' Allaah\b/gi, "إن شاء الله"],
  [/\bAllaah\b/gi, "الله"],
  [/\bAllah\b/gi, "الله", true],
  [/\bMaashaa'llaah\b/gi, "ما شاء الله"],
  [/\bBismillaah\b/gi, "بسم الله"],
  [/\bSubhaanAllaah\b/gi, "سبحان الله"],
  [/\bAstaghfirullaah\b/gi, "أستغفر الله"],
  [/3Abd-ur-Ra'oof/gi, "عبد الرؤوف"],
  [/3Abduraheem/gi, "عبد الرحيم", true],
  [/3Abdullaah/gi, "عبد الله"],
  [/3Abd/g, "عبد"],
  [/Ar-Rahmaan Ar-Raheem/gi, "الرحمن الرحيم", true],
  [/Ar-Rahmaan/gi, "الرحمن", true],
  [/Ar-Raheem/gi, "الرحيم", true],
];

/** Writes known Arabic phrases in their own letters. A plan's ticks hang on its text: there the list is a longer one. */
export const withArabicPhrases = (text: string, isPlan = false): string =>
  PHRASES.reduce(
    (result, [latin, arabic, inPlansOnly]) => (inPlansOnly && !isPlan ? result : result.replace(latin, arabic)),
    text,
  );
