import type { Texts } from "@/lib/i18n/tx";

/** Up to which age in years of the weekly programme each tip is for. */
const TIPS: [lastAge: number, tip: Texts][] = [
  [
    1,
    [
      "Veel huid-op-huid contact en liefde tonen",
      "Lots of skin-to-skin contact and showing love",
      "أكثر من التلامس والحنان",
    ],
  ],
  [3, ["Speel bewust — leer via spel", "Play intentionally — learn through play", "العب بوعي — علّم من خلال اللعب"]],
  [6, ["Verhalen van Profeten vertellen", "Tell stories of the Prophets", "اقصص قصص الأنبياء"]],
  [9, ["Gebed aanleren — 7 jaar = begin", "Teach prayer — 7 years = start", "علّمه الصلاة — ٧ سنوات = البداية"]],
  [12, ["Puberteit voorbereiden — islamitisch", "Prepare for puberty — Islamic", "التحضير للبلوغ — منظور إسلامي"]],
];
const GROWN_UP: Texts = ["Behandel als volwassene — respect", "Treat as adult — respect", "عامله كراشد — احترام وحوار"];

/** A line on what a child of this age needs most. */
export const tipForAge = (years: number): Texts => TIPS.find(([lastAge]) => years <= lastAge)?.[1] ?? GROWN_UP;
