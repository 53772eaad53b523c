import { readdirSync, readFileSync } from "node:fs";
import path from "node:path";
import { allVerses } from "@/server/groups/quran/verses";

const MARKS = /[\u0610-\u061a\u0640\u064b-\u065f\u0670\u06d6-\u06ed\u08d3-\u08ff]/g;
const letters = (text: string) => ` ${text.replace(MARKS, "").replace(/\s+/g, " ").trim()} `;

/** What stands between the brackets of a verse, and whatever holds this letter, which only the Quran's spelling has. */
const QUOTED =
  /﴿([^﴾]+)﴾|([\u0621-\u064a\u064b-\u065f\u0670-\u06d3\u06d6-\u06ed ]*ٱ[\u0621-\u064a\u064b-\u065f\u0670-\u06d3\u06d6-\u06ed ]*)/g;

const files = readdirSync(__dirname, { recursive: true, encoding: "utf8" }).filter(
  (name) => name.endsWith(".ts") && !name.endsWith(".test.ts"),
);

test("every quoted verse stands in the Quran", () => {
  const quran = letters(
    allVerses()
      .map((verse) => verse.text)
      .join(" "),
  );
  const quotations = files.flatMap((file) =>
    [...readFileSync(path.join(__dirname, file), "utf8").matchAll(QUOTED)].map(([, bracketed, bare]) => ({
      file,
      words: (bracketed ?? bare).replace(/\([٠-٩]+\)/g, ""),
    })),
  );
  expect(quotations.length).toBeGreaterThan(90);
  expect(quotations.filter(({ words }) => !quran.includes(letters(words)))).toEqual([]);
});
