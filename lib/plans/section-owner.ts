/** Whose tasks a section of a plan holds. */
export type SectionOwner = { label: string; role: "parent" | "child" };

const CHILDREN = ["الابن", "البنت", "الولد"];

/** As the section's title names them, in whatever language that is. */
export function sectionOwner(title: string): SectionOwner | null {
  const arabic = /مهام\s+(الوالدين|الوالد|الأب|الأم|الابن|البنت|الولد)/.exec(title)?.[1];
  if (arabic) return { label: arabic, role: CHILDREN.includes(arabic) ? "child" : "parent" };
  if (/what must the parent|parent tasks/i.test(title)) return { label: "Parent", role: "parent" };
  if (/wat moet de ouder|taken van de ouder/i.test(title)) return { label: "Ouder", role: "parent" };
  return null;
}
