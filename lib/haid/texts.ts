/*
 * Supplies the wording of the cycle screens in Dutch, English and Arabic, and a colour for each
 * phase. haidText fixes the language once; its result holds strings to be looked up by the codes
 * that the classification, the prediction and the rulings hand out, and a few functions for
 * sentences with a count in them. Those functions settle special cases such as late, today and
 * tomorrow themselves and leave other counts to arDays, since Arabic changes the word for day with
 * the number. The colours go by the same phase keys as the phase names, so a new phase needs both.
 */
import { tx } from "@/lib/i18n/tx";
import type { SchemePalette } from "@/lib/theme/colors";
import type { Advisory, DayStatus } from "./classify";
import type { HaidDay } from "./cycle-data";
import type { AgeBand, CyclePhase } from "./predict";
import type { DayRulings, RulingNote } from "./rulings";

/**
 * Used with satisfies below, this makes the compiler demand a text for each code of a union and
 * refuse a key that isn't one. A new RulingNote, for example, doesn't compile until notes has a
 * sentence for it. Unlike a type annotation, satisfies keeps the inferred type of the object, from
 * which HaidText is derived.
 */
type TextsOf<Code extends string> = Record<Code, string>;

/** What more than one screen says about a cycle, by the codes of the reckoning. */
export function haidText(language?: string | null) {
  // Binds the language, so that an entry gives just its wordings, in the fixed order Dutch,
  // English, Arabic. All three are strings, so the compiler doesn't notice when two are swapped.
  // Arguments are evaluated before the choice is made, so the Arabic count is worked out for the
  // other languages too.
  const t = (nl: string, en: string, ar: string) => tx(language, nl, en, ar);

  // Apart from the functions under overview, the texts are chosen as this object is built, so
  // another language takes a new call, and each call returns a new object. Groups such as status,
  // prayer and notes are keyed by codes: a day whose rulings have ghusl "due" reads ghusl.due. The
  // keys of log, and single texts such as consent, belong to no union, so nothing checks here that
  // they are complete. The medical group mixes the age bands with two texts of its own.
  return {
    status: {
      haid: t("Menstruatie (hayd)", "Menses (hayd)", "حيض"),
      nifas: t("Kraambloeding (nifaas)", "Postpartum bleeding (nifaas)", "نفاس"),
      istihada: t("Istihaadah (geen menstruatie)", "Istihaadah (not menses)", "استحاضة"),
      tuhr_pending_ghusl: t("Rein — ghusl nog te doen", "Pure — ghusl still due", "طُهر — الغسل واجب"),
      tuhr: t("Rein", "Pure", "طُهر"),
    } satisfies TextsOf<DayStatus>,
    prayer: {
      excused: t("Gebed: vrijgesteld, geen inhaal", "Prayer: excused, no make-up", "الصلاة: ساقطة بلا قضاء"),
      due_after_ghusl: t("Gebed: verplicht na de ghusl", "Prayer: obligatory after ghusl", "الصلاة: واجبة بعد الغسل"),
      obligatory: t("Gebed: verplicht", "Prayer: obligatory", "الصلاة: واجبة"),
    } satisfies TextsOf<DayRulings["prayer"]>,
    fasting: {
      forbidden_qadaa: t(
        "Vasten: niet toegestaan, later inhalen",
        "Fasting: not allowed, make up later",
        "الصيام: لا يصحّ، ويُقضى",
      ),
      allowed: t("Vasten: toegestaan", "Fasting: allowed", "الصيام: جائز"),
    } satisfies TextsOf<DayRulings["fasting"]>,
    intercourse: {
      forbidden: t("Gemeenschap: niet toegestaan", "Intercourse: not permitted", "الجماع: لا يحلّ"),
      after_ghusl: t("Gemeenschap: na de ghusl", "Intercourse: after ghusl", "الجماع: بعد الغسل"),
      permitted: t("Gemeenschap: toegestaan", "Intercourse: permitted", "الجماع: يحلّ"),
      permitted_with_note: t(
        "Gemeenschap: toegestaan (zie opmerking)",
        "Intercourse: permitted (see note)",
        "الجماع: يحلّ (انظري التنبيه)",
      ),
    } satisfies TextsOf<DayRulings["intercourse"]>,
    ghusl: {
      due: t("Ghusl: verplicht", "Ghusl: due", "الغسل: واجب"),
      none: t("Ghusl: niet vereist", "Ghusl: not required", "الغسل: غير مطلوب"),
    } satisfies TextsOf<DayRulings["ghusl"]>,
    permitted: {
      quran_recitation: t("Qur'aan reciteren", "Reciting the Qur'aan", "قراءة القرآن"),
      touching_mushaf: t("De mushaf aanraken", "Touching the mushaf", "مسّ المصحف"),
      staying_in_mosque: t("In de moskee verblijven", "Staying in the mosque", "المكث في المسجد"),
      dhikr_dua: t("Dhikr en du'aa", "Dhikr and du'aa", "الذكر والدعاء"),
    } satisfies TextsOf<DayRulings["permitted"][number]>,
    notes: {
      kaffarah_info: t(
        "Voor gemeenschap tijdens de menstruatie noemt de overlevering een liefdadigheid (sadaqah) van een dinar of een halve dinar (Sunan Abi Dawud 264) — ter informatie.",
        "For intercourse during menses the narration mentions a charity (sadaqah) of a dinar or half a dinar (Sunan Abi Dawud 264) — for information.",
        "ورد فيمن أتى امرأته وهي حائض أنه يتصدّق بدينار أو بنصف دينار [سنن أبي داود: ٢٦٤] — للعلم لا للإلزام.",
      ),
      istihada_wudu_per_prayer_may_combine: t(
        "Wudoe' voor elk verplicht gebed; twee gebeden mogen met één wudoe' worden samengevoegd.",
        "Wudoo' for each obligatory prayer; two prayers may be combined with one wudoo'.",
        "الوضوء لكل فريضة، ويجوز الجمع بين صلاتين بوضوء واحد.",
      ),
      istihada_intercourse_caution: t(
        "Gemeenschap is toegestaan; houd rekening met het aanhoudende bloed.",
        "Intercourse is permitted; be mindful of the continuing bleeding.",
        "الجماع مباح مع مراعاة استمرار الدم.",
      ),
      prayer_of_this_time_due_after_ghusl: t(
        "Het gebed van dit tijdstip is verplicht na de ghusl (alleen dit gebed).",
        "The prayer of this time is due after ghusl (this prayer only).",
        "صلاة هذا الوقت واجبة بعد الغسل (هذه الصلاة وحدها).",
      ),
      qadaa_prayer_if_missed_at_onset: t(
        "Had u het gebed van het tijdstip waarop het bloed begon nog niet verricht, haal het dan in na de reinheid.",
        "If you had not yet prayed the prayer of the time the bleeding began, make it up after purity.",
        "إن لم تكوني صلّيتِ صلاة الوقت الذي نزل فيه الدم فاقضيها بعد الطهر.",
      ),
      fasting_qadaa_required: t(
        "Gemiste vastendagen van Ramadaan worden later ingehaald.",
        "Missed Ramadaan fasts are made up later.",
        "أيام رمضان تُقضى بعد الطهر.",
      ),
    } satisfies TextsOf<RulingNote>,
    advisory: {
      see_doctor: t(
        "Bloeding langer dan 15 dagen: raadpleeg een arts (medisch advies, geen oordeel).",
        "Bleeding beyond 15 days: see a doctor (medical advice, not a ruling).",
        "استمرار الدم أكثر من ١٥ يومًا: راجعي الطبيب (تنبيه طبي لا حكم).",
      ),
      bleeding_in_pregnancy: t(
        "Bloedverlies tijdens zwangerschap: raadpleeg direct een arts.",
        "Bleeding during pregnancy: see a doctor promptly.",
        "نزول الدم أثناء الحمل: راجعي الطبيب فورًا.",
      ),
    } satisfies TextsOf<Advisory>,
    flow: {
      blood: t("Bloed", "Blood", "نزل الدم"),
      spotting: t("Geel/bruin (safraa/kudrah)", "Yellow/brown (safra/kudra)", "صفرة أو كدرة"),
      dry: t("Gestopt / droog", "Stopped / dry", "انقطع الدم"),
    } satisfies TextsOf<HaidDay["flow"]>,
    consent: t(
      "Uw aan uw account gekoppelde echtgenoot ziet al deze gegevens. Door in te schakelen geeft u daar toestemming voor; uitschakelen verwijdert de gegevens.",
      "The husband linked to your account sees all of this data. Enabling gives that permission; disabling deletes the data.",
      "زوجكِ المرتبط بحسابكِ يرى هذه البيانات كلها. بتفعيل الميزة تأذنين بذلك، وإيقافها يحذف البيانات.",
    ),
    fertileWarning: t(
      "Schatting op basis van eerdere cycli — niet betrouwbaar om zwangerschap te voorkomen.",
      "An estimate from previous cycles — not reliable for preventing pregnancy.",
      "تقدير مبني على الدورات السابقة، ولا يُعتمد عليه لمنع الحمل.",
    ),
    overview: {
      // Days of a cycle count from 1, so the day on which menses start reads as day 1.
      cycleDay: (day: number) => t(`Dag ${day} van uw cyclus`, `Day ${day} of your cycle`, `اليوم ${day} من الدورة`),
      /** Days until the next menses, negative when they are late. */
      nextHaid(days: number) {
        // The sign is turned because late expects a positive count: -2 becomes "2 days late".
        // Without this step the last return would say "in -2 days".
        if (days < 0) return late(-days);
        // Zero means due today and not yet late, in line with the countdown, where isLate is still
        // false at 0.
        if (days === 0) return t("Menstruatie verwacht vandaag", "Menstruation expected today", "الحيض متوقَّع اليوم");
        // Tomorrow has a word of its own, which leaves the plural below with counts of 2 and more.
        if (days === 1) return t("Volgende menstruatie morgen", "Next menstruation tomorrow", "الحيض القادم غدًا");
        // The Dutch and English plurals are fixed here because 1 has already been dealt with. The
        // Arabic wording still varies: 2 is written as a word, 10 and 11 take different forms of
        // day.
        return t(
          `Volgende menstruatie over ${days} dagen`,
          `Next menstruation in ${days} days`,
          `الحيض القادم بعد ${arDays(days)}`,
        );
      },
      /** Days until the fertile ones, not above 0 within them. */
      fertileIn(days: number) {
        // Zero is the first fertile day and a negative count lies further into them, so -3 also
        // reads as "now". Nothing here can tell that they are over: the caller must pass the count
        // of a window that hasn't ended yet.
        if (days <= 0) {
          return t("U bent nu in uw vruchtbare dagen", "You are in your fertile days now", "أنتِ في أيّام الخصوبة الآن");
        }
        // As with the menses, 1 is caught before the plural sentence, which would otherwise say
        // "in 1 days".
        if (days === 1) {
          return t("Vruchtbare dagen vanaf morgen", "Fertile days from tomorrow", "أيّام الخصوبة تبدأ غدًا");
        }
        // What arrives here is 2 or more, so arDays gives either the dual or a number with its
        // noun.
        return t(
          `Vruchtbare dagen over ${days} dagen`,
          `Fertile days in ${days} days`,
          `أيّام الخصوبة بعد ${arDays(days)}`,
        );
      },
      // The share is printed as it comes, so it must already be rounded: 4 and 1 give "4% · 1
      // day". The count stands on its own here instead of after a preposition, and for 2 Arabic
      // then needs another case ending than arDays gives. That is why the 2 is handled on the
      // spot, while other counts go through arDays.
      pctDays: (pct: number, days: number) =>
        t(
          `${pct}% · ${days} ${days === 1 ? "dag" : "dagen"}`,
          `${pct}% · ${days} ${days === 1 ? "day" : "days"}`,
          `${pct}٪ · ${days === 2 ? "يومان" : arDays(days)}`,
        ),
      breakdownTitle: t("Uw cyclus", "Your cycle", "دورتكِ"),
      personalizedNote: t(
        "Wordt nauwkeuriger naarmate u meer registreert.",
        "Gets more accurate as you log more.",
        "تزداد دقّةً كلّما سجّلتِ أكثر.",
      ),
      phase: {
        menses: t("Menstruatie", "Menstruation", "الحيض"),
        follicular: t("Reinheid (voor eisprong)", "Purity (before ovulation)", "طُهر (قبل الإباضة)"),
        fertile: t("Vruchtbare dagen", "Fertile days", "أيّام الخصوبة"),
        luteal: t("Reinheid (na eisprong)", "Purity (after ovulation)", "طُهر (بعد الإباضة)"),
      } satisfies TextsOf<CyclePhase["key"]>,
    },
    log: {
      startedToday: t("Bloeding gestart vandaag", "Bleeding started today", "بدأ الدم اليوم"),
      stillBleeding: t("Nog steeds bloeding?", "Still bleeding?", "هل ما زال الدم؟"),
      yesStill: t("Ja, nog steeds", "Yes, still", "نعم، ما زال"),
      stopped: t("Gestopt", "Stopped", "انقطع"),
      confirmHint: t(
        "Bevestig zodat uw status klopt.",
        "Confirm so your status is accurate.",
        "أكّدي لتظهر حالتكِ بدقّة.",
      ),
      loggedLegend: t("Geregistreerd", "Logged", "مسجَّل"),
      assumedLegend: t("Aangenomen (nog niet bevestigd)", "Assumed (not yet confirmed)", "محسوب (لم يُؤكَّد)"),
    },
    medical: {
      title: t(
        "Medische informatie (geen religieus oordeel)",
        "Medical information (not a religious ruling)",
        "معلومات طبّيّة (لا حكم شرعيّ)",
      ),
      addBirthDate: t(
        "Vul uw geboortedatum in uw profiel in voor informatie die bij uw leeftijd past.",
        "Add your date of birth in your profile to see information suited to your age.",
        "أضيفي تاريخ ميلادكِ في ملفّكِ الشخصيّ لعرض معلوماتٍ تناسب سنَّكِ.",
      ),
      teen: t(
        "In de eerste jaren na uw eerste menstruatie kan de cyclus onregelmatig zijn; dat is meestal normaal. Blijf registreren zodat de app uw eigen patroon leert kennen.",
        "In the first years after your first period the cycle can be irregular; this is usually normal. Keep logging so the app learns your own pattern.",
        "في السنوات الأولى بعد بلوغكِ قد تكون الدورة غير منتظمة، وهذا طبيعيّ غالبًا. واظبي على التسجيل حتى يتعرّف التطبيق على نمطكِ الخاصّ.",
      ),
      prime: t(
        "Op deze leeftijd is de cyclus meestal regelmatig (21 tot 35 dagen, gemiddeld ongeveer 28). De vruchtbare dagen lopen van ongeveer vijf dagen vóór de eisprong tot de dag erna; dan is de kans op zwangerschap het grootst.",
        "At this age the cycle is usually regular (21 to 35 days, on average about 28). The fertile days run from about five days before ovulation to the day after it, when the chance of conception is highest.",
        "غالبًا تكون الدورة منتظمة في هذه السنّ (بين 21 و35 يومًا، ومتوسّطها نحو 28). وأيّام الخصوبة تمتدّ من نحو خمسة أيّام قبل الإباضة إلى اليوم الذي يليها، وفيها أعلى القدرة على الحمل.",
      ),
      declining: t(
        "De cyclus kan nog regelmatig zijn, maar de vruchtbaarheid neemt geleidelijk af, vooral na uw 35e, en de cyclus kan iets korter worden. Wilt u zwanger worden en lukt dat na verloop van tijd niet, raadpleeg dan een arts.",
        "The cycle may still be regular, but fertility gradually declines, especially after 35, and cycles may shorten slightly. If you wish to conceive and it does not happen after some time, consult a doctor.",
        "قد تظلّ الدورة منتظمة، لكنّ القدرة على الحمل تتناقص تدريجيًّا لا سيّما بعد الخامسة والثلاثين، وقد تقصُر الدورة قليلًا. إن رغبتِ في الحمل ولم يتيسّر بعد مدّة فاستشيري الطبيب.",
      ),
      perimenopause: t(
        "Naarmate de overgang nadert kan de cyclus onregelmatig worden: langer, korter of soms overgeslagen, en de vruchtbaarheid neemt af zonder helemaal te verdwijnen. De menopauze is bereikt na twaalf maanden zonder menstruatie. (De regels rond de overgang vindt u in het gedeelte met de bepalingen.)",
        "As menopause approaches the cycle may become irregular: longer, shorter, or sometimes skipped, and fertility declines without fully disappearing. Menopause is reached after twelve consecutive months without a period. (The rulings on menopause are in the rulings section.)",
        "مع اقتراب سنّ اليأس قد تصبح الدورة غير منتظمة: تطول أو تقصُر أو تنقطع أحيانًا، وتقلّ القدرة على الحمل دون أن تنعدم تمامًا، وبلوغُه يكون بانقطاع الحيض سنةً كاملة. (وأحكام سنّ اليأس تجدينها في قسم الأحكام.)",
      ),
    } satisfies TextsOf<AgeBand | "title" | "addBirthDate">,
  };

  // A function declaration is hoisted, so it can stand below the return, and t has been set by the
  // time nextHaid calls this. It expects a count of 1 or more. For a single day Arabic wants the
  // accusative after "late", which arDays doesn't give for 1, so that case is worded here; from 2
  // on the forms of arDays fit.
  function late(days: number) {
    return t(
      `Menstruatie ${days} ${days === 1 ? "dag" : "dagen"} te laat`,
      `Menstruation ${days} ${days === 1 ? "day" : "days"} late`,
      days === 1 ? "الحيض متأخِّرٌ يومًا" : `الحيض متأخِّرٌ ${arDays(days)}`,
    );
  }
}

/**
 * Derived from the function, so a text that is added or removed above changes this type without
 * further work, and code that still uses a removed one stops compiling.
 */
export type HaidText = ReturnType<typeof haidText>;

/** A count of days as it stands after "after" and "late by": Arabic words it by its size. */
function arDays(days: number) {
  // Of the callers only pctDays gets here with a 1: the two countdowns return earlier for
  // tomorrow, and late words a single day itself.
  if (days === 1) return "يوم";
  // The dual says "two" by its ending, so no digit goes with it. This is the form after a
  // preposition, as in "after two days".
  if (days === 2) return "يومين";
  // From 3 to 10 the noun is plural, from 11 on it is singular in the accusative, so 10 and 11
  // read differently. A 0, which pctDays would let through, gets the plural as well.
  return days <= 10 ? `${days} أيّام` : `${days} يومًا`;
}

/** The days of purity are pale, so that menses and the fertile days stand out. */
export const phaseColors = ({ error, muted, success, primary }: SchemePalette): Record<CyclePhase["key"], string> => ({
  menses: error,
  follicular: `${muted}55`,
  fertile: success,
  luteal: `${primary}55`,
});
