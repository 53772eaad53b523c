export type NewsletterElement =
  | { type: "poll"; question: string; options: string[] }
  | { type: "quiz"; question: string; options: string[]; correctIndex?: number }
  | { type: "reflection"; prompt: string };

export type Newsletter = {
  id: number;
  titleNl?: string;
  titleEn?: string;
  titleAr?: string;
  contentNl?: string;
  contentEn?: string;
  contentAr?: string;
  audience: "all" | "parents" | "teachers" | "specialists";
  interactiveElements?: NewsletterElement[];
  status: "draft" | "scheduled" | "sent";
  sentAt?: string;
  createdAt: string;
};

/** With a poll, a quiz and a reflection, one in English alone, a draft, and one for supervisors only. */
export const LETTERS: Newsletter[] = [
  {
    id: 1,
    titleNl: "Samen aan tafel",
    titleEn: "Together at the table",
    contentNl:
      "Assalaamoe 3alaykoem,\n\nDeze maand gaat het over eten met het hele gezin. Een maaltijd per dag zonder schermen is een mooi begin: niet om lang te tafelen, maar om elkaar te horen.\n\n## Zo beginnen jullie\n\n- Kies de maaltijd waarop **iedereen** thuis is.\n- Leg alle telefoons in een andere kamer.\n\nProbeer het een week en vraag de kinderen daarna wat zij ervan vonden.",
    audience: "all",
    interactiveElements: [
      {
        type: "poll",
        question: "Hoe vaak eten jullie samen?",
        options: ["Elke dag", "Een paar keer per week", "Bijna nooit"],
      },
      {
        type: "quiz",
        question: "Wat zeggen we voor het eten?",
        options: ["Alhamdoelillaah", "Bismillaah", "Soebhaanallaah"],
        correctIndex: 1,
      },
      { type: "reflection", prompt: "Welk moment van de dag is bij jullie thuis het rustigst?" },
    ],
    status: "sent",
    sentAt: "2026-02-06T09:00:00.000Z",
    createdAt: "2026-02-02T10:00:00.000Z",
  },
  {
    id: 2,
    titleEn: "A quiet hour before bedtime",
    contentNl: "Leg een uur voor het slapengaan alle schermen weg en lees iets voor.",
    audience: "parents",
    status: "sent",
    sentAt: "2026-01-09T09:00:00.000Z",
    createdAt: "2026-01-05T10:00:00.000Z",
  },
  {
    id: 3,
    titleNl: "Nog niet af",
    contentNl: "Dit is een concept.",
    audience: "all",
    status: "draft",
    createdAt: "2026-02-20T10:00:00.000Z",
  },
  {
    id: 4,
    titleNl: "Voor begeleiders: het eerste gesprek",
    contentNl: "Vraag eerst wat goed gaat.",
    audience: "specialists",
    status: "sent",
    sentAt: "2026-02-13T09:00:00.000Z",
    createdAt: "2026-02-10T10:00:00.000Z",
  },
];
