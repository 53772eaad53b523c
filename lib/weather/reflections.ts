/*
 * Chooses a devotional text to go with a day's weather. The code and the highest temperature
 * select one of five themes, whose entry in the table is then reduced to a single language; the
 * Arabic quotation and its source pass through unchanged. A separate note about the uncertainty of
 * forecasts depends on the language alone.
 */
import { type Texts, tx } from "@/lib/i18n/tx";

export type WeatherReflection = {
  note: string;
  /** A supplication, hadith or verse, always in Arabic, as is its source. */
  dua: string;
  /**
   * Present only for a theme that has a translation, now just `sky`; otherwise the key is left out
   * altogether, not set to undefined.
   */
  trans?: string;
  source: string;
  /** What encourages, and what warns. */
  targheeb: string;
  tarheeb: string;
};

/**
 * The table's form of the type above. `Texts` holds Dutch, English and Arabic in the order in
 * which `tx` takes them, because the entries are spread into its arguments; swapping two would
 * show the wrong language without a type error.
 */
type Reflection = { note: Texts; dua: string; trans?: Texts; source: string; targheeb: Texts; tarheeb: Texts };

/**
 * `satisfies` checks each entry yet keeps the five keys literal, so `themeOf` can return only a
 * theme that exists here. A `Record` annotation would widen them to any string.
 */
const REFLECTIONS = {
  storm: {
    note: ["Gedenk Allaah bij de donder.", "At thunder, remember Allaah.", "عند الرعد اذكر الله."],
    dua: "سُبْحَانَ الَّذِي يُسَبِّحُ الرَّعْدُ بِحَمْدِهِ وَالْمَلاَئِكَةُ مِنْ خِيفَتِهِ",
    source: "أثر عن عبد الله بن الزبير، الأدب المفرد، كتاب الدعاء",
    targheeb: [
      "De donder verheerlijkt Allaah: verheerlijk Hem mee.",
      "The thunder glorifies Allaah: join it and glorify Him.",
      "الرعد يسبّح بحمد الله، فسبّح معه.",
    ],
    tarheeb: [
      "Allaah heeft volkeren vernietigd door de wind: waan u niet veilig voor Zijn straf.",
      "Allaah destroyed nations by the wind: do not feel safe from His punishment.",
      "أهلك الله أقوامًا بالريح، فلا تأمن عذابه.",
    ],
  },
  rain: {
    note: [
      "Regen is een genade: vraag Allaah om het goede ervan.",
      "Rain is a mercy: ask Allaah for its good.",
      "المطر رحمة، فاسأل الله خيره.",
    ],
    dua: "اللَّهُمَّ صَيِّبًا نَافِعًا",
    source: "صحيح البخاري (١٠٣٢)",
    targheeb: [
      "Een smeekbede tijdens de regen wordt zelden afgewezen: vraag veel.",
      "Supplication while it rains is seldom turned away: ask much.",
      "الدعاء وقت المطر قلّما يُردّ، فأكثر منه.",
    ],
    tarheeb: [
      "Regen kan ook een straf zijn: vraag Allaah om regen die goed doet.",
      "Rain can also be a punishment: ask Allaah to make it beneficial.",
      "قد يكون المطر عذابًا، فاسأل الله أن يجعله نافعًا.",
    ],
  },
  cold: {
    note: ["Denk bij kou aan het Hiernamaals.", "In the cold, remember the Hereafter.", "في البرد تذكّر الآخرة."],
    dua: "فَمَا وَجَدْتُمْ مِنْ بَرْدٍ أَوْ زَمْهَرِيرٍ فَمِنْ نَفَسِ جَهَنَّمَ",
    source: "متفق عليه من حديث شكوى النار، واللفظ لمسلم",
    targheeb: [
      "In het Paradijs is geen brandende zon en geen bittere kou: verlang ernaar.",
      "In Paradise there is no burning sun and no bitter cold: long for it.",
      "لا شمس في الجنة ولا زمهرير، فاشتق إليها.",
    ],
    tarheeb: [
      "Denk aan de zamharier, de bittere kou van het Vuur, en zoek daartegen toevlucht bij Allaah.",
      "Think of the zamharir, the bitter cold of the Fire, and seek refuge from it with Allaah.",
      "تذكّر زمهرير النار، واستعذ بالله منه.",
    ],
  },
  heat: {
    note: ["Denk bij hitte aan het Vuur.", "In the heat, remember the Fire.", "في الحرّ تذكّر النار."],
    dua: "إِذَا اشْتَدَّ الْحَرُّ فَأَبْرِدُوا بِالصَّلاَةِ، فَإِنَّ شِدَّةَ الْحَرِّ مِنْ فَيْحِ جَهَنَّمَ",
    source: "متفق عليه",
    targheeb: [
      "Wie de hitte geduldig draagt omwille van Allaah, wordt beloond.",
      "Whoever bears the heat patiently for Allaah is rewarded.",
      "من صبر على الحرّ لله فله أجره.",
    ],
    tarheeb: [
      "De hitte herinnert aan de gloed van het Vuur: bescherm uzelf ertegen met goede daden.",
      "The heat recalls the blaze of the Fire: guard yourself against it with good deeds.",
      "الحرّ يذكّر بلهيب النار، فاتّقها بالعمل الصالح.",
    ],
  },
  sky: {
    note: [
      "In de hemel zijn tekenen voor wie nadenkt.",
      "In the sky are signs for those who reflect.",
      "في السماء آيات لمن يتفكّر.",
    ],
    dua: "﴿إِنَّ فِي خَلۡقِ ٱلسَّمَٰوَٰتِ وَٱلۡأَرۡضِ وَٱخۡتِلَٰفِ ٱلَّيۡلِ وَٱلنَّهَارِ لَأٓيَٰتࣲ لِّأُوْلِي ٱلۡأَلۡبَٰبِ﴾",
    trans: [
      "Voorwaar, in de schepping van de hemelen en de aarde en in de afwisseling van nacht en dag zijn tekenen voor mensen met inzicht.",
      "Indeed, in the creation of the heavens and the earth and in the alternation of night and day are signs for people of understanding.",
      "",
    ],
    source: "آل عمران: ١٩٠",
    targheeb: [
      "Een rustige, heldere dag is een gunst: wees Allaah dankbaar.",
      "A calm, clear day is a favour: be grateful to Allaah.",
      "اليوم الصحو الهادئ نعمة، فاشكر الله عليها.",
    ],
    tarheeb: [
      "Ga niet achteloos voorbij aan de tekenen van Allaah.",
      "Do not be heedless of the signs of Allaah.",
      "لا تغفل عن آيات الله.",
    ],
  },
} satisfies Record<string, Reflection>;

/**
 * The first match wins, so storm and rain outrank temperature: code 61 at a maximum of 2 is rain,
 * not cold, and code 95 at 35 is a storm, not heat.
 */
function themeOf(code: number, max: number): keyof typeof REFLECTIONS {
  if (code >= 95) return "storm";
  if ((code >= 51 && code <= 67) || (code >= 80 && code <= 82)) return "rain";
  // Snow codes count as cold whatever the temperature, and a maximum of 3 or less does so under
  // any code not taken above: code 0 at 3 gives cold, at 4 sky.
  if ((code >= 71 && code <= 77) || code === 85 || code === 86 || max <= 3) return "cold";
  // What is left goes by temperature: 33 and up is heat, 4 to 32 is sky, so fog and cloud at 20
  // get the sky texts as well.
  return max >= 33 ? "heat" : "sky";
}

/** What a day's weather gives to think of: its code and its highest temperature decide. */
export function weatherReflection(code: number, max: number, language: string): WeatherReflection {
  // The annotation is needed because only one entry has `trans`; without it the union of entry
  // types has no such property in common to destructure.
  const { note, dua, trans, source, targheeb, tarheeb }: Reflection = REFLECTIONS[themeOf(code, max)];
  return {
    note: tx(language, ...note),
    dua,
    ...(trans && { trans: tx(language, ...trans) }),
    source,
    targheeb: tx(language, ...targheeb),
    tarheeb: tx(language, ...tarheeb),
  };
}

export const ghaybNote = (language: string) =>
  tx(
    language,
    "De verwachting is een schatting; zekere kennis is bij Allaah alleen.",
    "The forecast is an estimate; certain knowledge is with Allaah alone.",
    "التوقعات تقدير، والعلم اليقين عند الله وحده.",
  );
