/*
 * Shows a partner's check-ins, tips and profile answers in one section that starts open.
 * PartnerActivity fetches the profile and the check-in rows, and nothing renders until there is a
 * profile that passes isFullPartnerProfile. The check-in rows then go to Reviews, while tip
 * completions and profile answers go to boxes of their own. Reviews and TipsBox each reduce their
 * dates to a TodayLine, which tells whether today is done and how this week went. Both take today
 * from useUtcToday, so they judge by the same day.
 */
import { StyleSheet, View } from "react-native";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Glyph } from "@/components/ui/glyph";
import { InfoRow } from "@/components/ui/info-row";
import { Row } from "@/components/ui/row";
import { Hint, Text, useTone } from "@/components/ui/text";
import { translateProfileValue } from "@/data/parent-profile/labels";
import { diffDays } from "@/lib/calendar/dates";
import { useUtcToday } from "@/lib/calendar/use-today";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { isFullPartnerProfile } from "@/lib/network/profile-access";
import type { PartnerProfile } from "@/lib/network/types";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { ANSWERS } from "./own-profile";

/**
 * Counts rows, not calendar days: a day without a row uses up no place in the list of answers.
 */
const SHOWN_DAYS = 7;

/** Today and the six days before it. */
const isThisWeek = (date: string, today: string) => diffDays(date, today) < 7;

/** What a spouse who lets the user read the profile did today and this week; of another one there is nothing. */
export function PartnerActivity({ partner }: { partner: { partnerId: number } | undefined }) {
  const { tx } = useTexts();
  const live = useLive();
  // Both queries come before the early return below, because hooks must run in the same order on
  // every render.
  const { data: profile } = trpc.links.getPartnerProfile.useQuery(partner, live);
  const { data: review } = trpc.links.getPartnerDailyDiagnostic.useQuery(partner, live);
  // This also covers the time before the profile has arrived, when it is still undefined.
  if (!profile || !isFullPartnerProfile(profile)) return null;

  // A review that hasn't arrived, an access other than "full" and absent rows all end as an empty
  // list. That hides both check-in boxes but leaves the tips and the profile in place.
  const days = (review?.access === "full" && review.rows) || [];
  return (
    <ExpandableSection
      startsOpen
      glyph="insights"
      title={tx("Dagelijkse activiteit partner", "Partner's Daily Activity", "تفاعل الشريك/ة اليومي")}
    >
      {days.length > 0 && <Reviews days={days} />}
      <TipsBox completions={profile.dailyTipCompletions} />
      {profile.parentProfile && <ProfileBox answers={profile.parentProfile} />}
    </ExpandableSection>
  );
}

/**
 * An answer holds only its category, so the wording of its question is looked up by that category
 * among the questions of the same day.
 */
type ReviewedDay = { date: string; answers?: Answer[]; questions?: { category: string; text: string }[] };
type Answer = { category: string; label: string; tone: string };

function Reviews({ days }: { days: ReviewedDay[] }) {
  const { tx, isRTL } = useTexts();
  const today = useUtcToday();
  // Runs over all rows received, not just the first seven whose answers are listed below. Three
  // rows within the week give "3/7".
  const count = days.filter(({ date }) => isThisWeek(date, today)).length;
  return (
    <>
      <Box title={tx("Dagelijkse check-in", "Daily Check-in", "المراجعة اليومية")}>
        <TodayLine
          isDone={days.some(({ date }) => date === today)}
          done={tx("Vandaag ingevuld", "Completed today", "أكمل اليوم")}
          open={tx("Nog niet ingevuld vandaag", "Not completed today", "لم يكمل اليوم")}
          week={`${count}/7`}
        />
      </Box>
      <Box title={tx("Antwoorden dagelijkse check-in", "Daily check-in answers", "إجابات التسجيل اليومي")}>
        {days.slice(0, SHOWN_DAYS).flatMap(({ date, answers = [], questions = [] }) =>
          answers.map((answer) => {
            // Stays undefined when the day has no question of this category. The filter on the
            // next line then drops it, so the date stands alone without a trailing separator.
            const question = questions.find(({ category }) => category === answer.category)?.text;
            const about = [isRTL ? leftToRight(date) : date, question].filter(Boolean).join(" · ");
            // The date alone would repeat as a key, since one day can have several answers.
            return <AnswerLine key={`${date} ${answer.category}`} answer={answer} about={about} />;
          }),
        )}
      </Box>
    </>
  );
}

function AnswerLine({ answer: { tone, label }, about }: { answer: Answer; about: string }) {
  // Any tone besides these two falls back to muted, so an unfamiliar value still gets a dot.
  const color = useTone(tone === "positive" ? "success" : tone === "needs_support" ? "error" : "muted");
  return (
    <Row gap={8} align="flex-start">
      <Glyph name="circle" size={10} color={color} style={styles.dot} />
      <View style={styles.words}>
        <Hint>{about}</Hint>
        <Text strong>{label}</Text>
      </View>
    </Row>
  );
}

function TipsBox({ completions }: { completions: PartnerProfile["dailyTipCompletions"] }) {
  const { tx } = useTexts();
  const today = useUtcToday();
  // Anything but an array counts as no tips at all. Empty entries are dropped too, because taking
  // the date out of a null would throw in the filters below.
  const ticks = Array.isArray(completions) ? completions.filter(Boolean) : [];
  // Counts completions and not days, so two tips ticked today give 2. The week figure is counted
  // the same way, which is why it has no "/7".
  const count = ticks.filter(({ date }) => date === today).length;
  return (
    <Box title={tx("Dagelijkse tips", "Daily Tips", "النصائح اليومية")}>
      <TodayLine
        isDone={count > 0}
        done={tx(`${count} tip(s) voltooid vandaag`, `${count} tip(s) completed today`, `${count} نصيحة مكتملة اليوم`)}
        open={tx("Nog geen tips voltooid vandaag", "No tips completed today", "لم يكمل نصائح اليوم")}
        week={String(ticks.filter(({ date }) => isThisWeek(date, today)).length)}
      />
    </Box>
  );
}

function ProfileBox({ answers }: { answers: PartnerProfile["parentProfile"] }) {
  const { tx, language } = useTexts();
  // The order here is the order on screen. An answer that is missing or has length zero gets no
  // row.
  const names = ["prayer", "fajr", "hijab", "knowledgeSource", "familyScience"] as const;
  return (
    <Box title={tx("Profiel partner", "Partner Profile", "ملف الشريك")}>
      {names
        .filter((name) => answers[name]?.length)
        .map((name) => (
          <InfoRow key={name} label={tx(...ANSWERS[name])} value={translateProfileValue(answers[name], language)} />
        ))}
    </Box>
  );
}

function Box({ title, children }: { title: string; children: React.ReactNode }) {
  return (
    <View style={styles.box}>
      <Text strong role="heading" aria-level={3}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * The caller passes both wordings and isDone picks one. The week is a string because one caller
 * sends a fraction such as "3/7" and the other a bare count.
 */
type LineProps = { isDone: boolean; done: string; open: string; week: string };

function TodayLine({ isDone, done, open, week }: LineProps) {
  const { tx } = useTexts();
  // An open day colours only the icon as a warning; its text stays muted.
  const color = useTone(isDone ? "success" : "warning");
  return (
    <Row gap={8} wrap>
      <Glyph name={isDone ? "check-circle" : "radio-button-unchecked"} size={22} color={color} />
      <Text tone={isDone ? "success" : "muted"} style={styles.words}>
        {isDone ? done : open}
      </Text>
      <Hint>{`${week} ${tx("deze week", "this week", "هذا الأسبوع")}`}</Hint>
    </Row>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, paddingBottom: 4 },
  words: { flex: 1 },
  dot: { marginTop: 5 },
});
