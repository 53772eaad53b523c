/*
 * Puts together the first screen of the child mode: a greeting, the daily tasks, warnings, a
 * story, and the ways to other screens. Age group and gender come from useChildMode and choose the
 * texts, while useToday decides the date, the story and when the ticks start over. The ticks are
 * the only state held here.
 */
import { useState } from "react";
import { View } from "react-native";
import { ChildTiles } from "@/components/child-mode/child-tiles";
import { EmergencyButton } from "@/components/child-mode/emergency-button";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CheckRow } from "@/components/ui/check-row";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { DAILY_WIRD, SALAF_STORIES, WARNINGS, type WirdEntry } from "@/data/child-mode/home";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useToday } from "@/lib/calendar/use-today";
import { type ChildModeParameters, useChildMode } from "@/lib/child-mode/parameters";
import { useChildSession } from "@/lib/child-mode/use-child-session";
import { useTexts } from "@/lib/i18n/use-texts";
import { leaveFor } from "@/lib/navigation/open-tab";
import { showAlert } from "@/platform/alert";

/** Where the child mode begins: what to do today, and the ways to everything else. */
export default function ChildHomeScreen() {
  const { t, language } = useTexts();
  const { childAccountId, parameters } = useChildMode();
  const today = useToday();
  useChildSession(childAccountId, language);

  // The day is the key of DailyWird, so a new date mounts it again with nothing ticked. The
  // greeting and the story keep no state, so for them it is enough to read useToday themselves.
  return (
    <ScreenContainer>
      <ScreenScroll showsVerticalScrollIndicator={false}>
        <Greeting />
        <DailyWird key={today} ageGroup={parameters.ageGroup} />
        <Warnings {...parameters} />
        <StoryOfTheDay />
        <ChildTiles parameters={parameters} />
        <EmergencyButton parameters={parameters} />
        <WordsForParents />
        <TextLink tone="muted" title={t("child_home.logout")} onPress={() => leaveFor("/(tabs)")} />
      </ScreenScroll>
    </ScreenContainer>
  );
}

function Greeting() {
  const { tx } = useTexts();
  const { words } = useDateWords();
  const today = useToday();
  return (
    <View>
      <Text size="title">{tx("Assalaamu 'alaykum 🌟", "Assalaamu 'alaykum 🌟", "السلام عليكم 🌟")}</Text>
      <Text tone="muted">{words(today, { weekday: "long", day: "numeric", month: "long" })}</Text>
    </View>
  );
}

/** Begins anew each day, and each time the child mode is entered. */
function DailyWird({ ageGroup }: { ageGroup: string }) {
  const { t, tx } = useTexts();
  // Lives in the component alone, so the ticks go when it unmounts. The Record type demands a flag
  // for each WirdEntry, so a new entry has to be added here and in the list below.
  const [done, setDone] = useState<Record<WirdEntry, boolean>>({ quran: false, dhikr: false, dua: false });
  // Decides both which texts are used and how they are shown. A known group is translated; any
  // other gets the entries for 12-14 in their third text, which is the Arabic one in the order
  // that tx takes.
  const known = Object.hasOwn(DAILY_WIRD, ageGroup);
  const wird = DAILY_WIRD[known ? ageGroup : "12-14"];
  return (
    <Card>
      <Text size="heading">{`📖 ${t("child_home.daily_wird")}`}</Text>
      {(["quran", "dhikr", "dua"] as const).map((entry) => (
        <CheckRow
          key={entry}
          title={known ? tx(...wird[entry]) : wird[entry][2]}
          checked={done[entry]}
          onChange={(checked) => setDone({ ...done, [entry]: checked })}
        />
      ))}
    </Card>
  );
}

function Warnings({ ageGroup, gender }: ChildModeParameters) {
  const { t, tx } = useTexts();
  // Looks up the age first and the gender after it. An age group without an entry gives undefined,
  // which the next line turns into an empty list.
  const ofAge = Object.hasOwn(WARNINGS, ageGroup) ? WARNINGS[ageGroup] : undefined;
  // The comparison narrows gender to the two keys that the data has. Any other value gives no
  // warnings, and the card then shows its heading alone.
  const warnings = gender === "male" || gender === "female" ? (ofAge?.[gender] ?? []) : [];
  // The key is the second text of a warning whatever the language, so a row keeps its identity
  // when the language changes. It has to be unique within the list.
  return (
    <Card tone="warning">
      <Text size="heading">{`⚠️ ${t("child_home.warnings")}`}</Text>
      {warnings.map((warning) => (
        <Row key={warning[1]} gap={8} align="flex-start">
          <Text tone="warning">•</Text>
          <Text style={{ flex: 1 }}>{tx(...warning)}</Text>
        </Row>
      ))}
    </Card>
  );
}

function StoryOfTheDay() {
  const { t, tx } = useTexts();
  // A date with a time but no zone is read as local time, so getDay gives the weekday of the
  // child's own day. The bare date would be read as midnight UTC, which west of Greenwich is still
  // the day before.
  const weekday = new Date(`${useToday()}T12:00`).getDay();
  // Sunday is 0 and Saturday 6. With five stories, Friday gives 5 % 5 = 0 and Saturday 6 % 5 = 1,
  // so the first ones come round again. With more than seven, those from index 7 on would never be
  // reached.
  const { title, story } = SALAF_STORIES[weekday % SALAF_STORIES.length];
  return (
    <Card>
      <Text size="heading">{`📚 ${t("child_home.salaf_story")}: ${tx(...title)}`}</Text>
      <Text>{tx(...story)}</Text>
    </Card>
  );
}

/** Kind words that stay on this phone. */
function WordsForParents() {
  const { t } = useTexts();
  // The sign serves as key, as start of the button's title and as title of the alert, so the two
  // must differ. The const assertion keeps each kind a literal that Button accepts.
  const words = [
    { sign: "💚", text: t("child_home.thanks_parents"), kind: "success" },
    { sign: "🤲", text: t("child_home.need_help"), kind: "secondary" },
  ] as const;
  return (
    <Row gap={8} align="stretch">
      {words.map(({ sign, text, kind }) => (
        <Button
          key={sign}
          kind={kind}
          title={`${sign} ${text}`}
          onPress={() => showAlert(sign, text)}
          style={{ flex: 1, paddingHorizontal: 8 }}
        />
      ))}
    </Row>
  );
}
