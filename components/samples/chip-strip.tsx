/*
 * Shows a strip of chips with one subject chosen, in the language of the user.
 */
import { useState } from "react";
import { ChipStrip } from "@/components/ui/chip-strip";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * Each row holds Dutch, English and Arabic in the order that tx takes them. The keys are the
 * values chosen, and their order is that of the chips.
 */
const subjects: Record<string, [string, string, string]> = {
  quran: ["Koran", "Quran", "القرآن"],
  prayer: ["Gebed", "Prayer", "الصلاة"],
  manners: ["Omgangsvormen", "Manners", "الآداب"],
  school: ["School", "School", "المدرسة"],
  health: ["Gezondheid", "Health", "الصحة"],
  play: ["Spel", "Play", "اللعب"],
};

export function ChipStripSample() {
  const { tx } = useTexts();
  const [subject, setSubject] = useState("school");
  return (
    <ChipStrip
      label={tx("Onderwerp", "Subject", "الموضوع")}
      options={Object.keys(subjects)}
      value={subject}
      onChange={setSubject}
      title={(key) => tx(...subjects[key])}
    />
  );
}
