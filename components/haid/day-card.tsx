/*
 * Renders the card of one chosen day: a coloured title, a picker to go to another date, buttons
 * that log the day, and the rulings that hold on it. The card keeps neither the date nor the
 * record itself: a pick, a note or a clearing goes out through the callbacks, and what is shown
 * changes when new props come in. The title and the rulings are looked up in the tracker, whereas
 * the selected button follows the stored record. The only local state is whether the text on
 * expiation is open.
 */
import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { DatePicker } from "@/components/ui/date-picker";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { addDays } from "@/lib/calendar/dates";
import type { DayClassification } from "@/lib/haid/classify";
import type { HaidDay } from "@/lib/haid/cycle-data";
import { rulingsFor } from "@/lib/haid/rulings";
import type { HaidText } from "@/lib/haid/texts";
import { notesOn, type TrackedDay, type Tracker } from "@/lib/haid/tracker";
import type { NotedDay } from "@/lib/haid/use-cycle-changes";
import { usePlainDate } from "@/lib/i18n/use-plain-date";
import { useTexts } from "@/lib/i18n/use-texts";
import { useStatusLetters } from "./status-colors";

type Props = {
  date: string;
  today: string;
  /** What is noted of the day. */
  record?: HaidDay;
  tracker: Tracker;
  texts: HaidText;
  onPick: (date: string) => void;
  onNote: (day: NotedDay) => void;
  onClear: (date: string) => void;
};

/** A day: what it is, what she notes of it, and what holds on it. */
export function DayCard({ date, today, record, tracker, texts, onPick, onNote, onClear }: Props) {
  const { tx } = useTexts();
  const plain = usePlainDate();
  // The tracker is asked also when nothing is noted of the day, so a day without a record still
  // gets a title and rulings.
  const day = tracker.dayOf(date);
  return (
    <Card>
      <DayTitle day={day} isToday={date === today} texts={texts} />
      <DatePicker
        label={tx(
          "Kies een datum om te bekijken of te wijzigen",
          "Pick a date to view or edit",
          "اختاري تاريخًا لعرضه أو تعديله",
        )}
        value={date}
        onChange={onPick}
      />
      <Hint>{`${tx("Registreren voor", "Log for", "تسجيل ليوم")} ${plain(date)}`}</Hint>
      <LogButtons date={date} record={record} texts={texts} onNote={onNote} />
      {record && <TextLink tone="error" title={tx("Wissen", "Clear", "مسح")} onPress={() => onClear(date)} />}
      <DayRulings day={day} dayBefore={tracker.dayOf(addDays(date, -1))} texts={texts} />
    </Card>
  );
}

function DayTitle({ day, isToday, texts }: { day: TrackedDay; isToday: boolean; texts: HaidText }) {
  const { t, tx } = useTexts();
  const { ofStatus } = useStatusLetters();
  const plain = usePlainDate();
  const name = isToday ? t("home.today") : plain(day.date);
  const expected = day.isExpected ? ` (${tx("verwacht", "expected", "متوقَّع")})` : "";
  // A runDay that is missing or 0 leaves this part out. The non-breaking space keeps the word and
  // its number on one line: runDay 3 gives "(day 3)".
  const place = day.runDay ? ` (${tx("dag", "day", "اليوم")}\u00a0${day.runDay})` : "";
  return (
    <Text size="title" style={{ color: ofStatus(day.status) }}>
      {`${name} — ${texts.status[day.status]}${place}${expected}`}
    </Text>
  );
}

type LogProps = Pick<Props, "date" | "record" | "texts" | "onNote">;

function LogButtons({ date, record, texts, onNote }: LogProps) {
  const { tx } = useTexts();
  // Without a record the flow is undefined, so none of the choices is selected, while color falls
  // back to null and ghusl to false.
  const { flow, color = null, ghusl = false } = record ?? {};
  const isBlood = flow === "blood";
  // Whether blood is dark or thin tells more than blood alone, so noting blood again keeps it.
  const choices: { title: string; chosen: boolean; day: Omit<NotedDay, "date"> }[] = [
    { title: texts.flow.blood, chosen: isBlood && !color, day: { flow: "blood", color } },
    { title: texts.flow.spotting, chosen: flow === "spotting", day: { flow: "spotting" } },
    { title: texts.flow.dry, chosen: flow === "dry", day: { flow: "dry" } },
    {
      title: tx("Bloed — zwart/dik", "Blood — black/thick", "دم أسود ثخين"),
      chosen: isBlood && color === "black",
      day: { flow: "blood", color: "black" },
    },
    {
      title: tx("Bloed — rood/dun", "Blood — red/thin", "دم أحمر رقيق"),
      chosen: isBlood && color === "red",
      day: { flow: "blood", color: "red" },
    },
  ];
  // A chip sends a whole day, not a change: its own values are spread last and win over the
  // defaults. On a day stored as red blood with ghusl done, a tap on spotting sends spotting with
  // color null and ghusl false. The ghusl button works the other way round: it keeps the flow,
  // keeps the colour if that flow is blood, and sets ghusl. With nothing noted yet it sends dry.
  return (
    <View style={{ gap: 12 }}>
      <Row wrap gap={8} style={{ rowGap: 0 }}>
        {choices.map(({ title, chosen, day }) => (
          <Chip
            key={title}
            title={title}
            selected={chosen}
            onPress={() => onNote({ date, color: null, ghusl: false, ...day })}
          />
        ))}
      </Row>
      <Button
        title={tx("Ghusl gedaan", "Ghusl done", "اغتسلتُ")}
        glyph={ghusl ? "check" : "water-drop"}
        onPress={() => onNote({ date, flow: flow ?? "dry", color: isBlood ? color : null, ghusl: true })}
      />
    </View>
  );
}

/**
 * The rulings arrive as keys, and the texts turn each key into a sentence in her language. The day
 * before serves only notesOn.
 */
function DayRulings({
  day,
  dayBefore,
  texts,
}: {
  day: DayClassification;
  dayBefore: DayClassification;
  texts: HaidText;
}) {
  const { tx } = useTexts();
  const { ofAdvisory } = useStatusLetters();
  // Starts closed. Once opened it stays open while this component is mounted, also when another
  // day comes in through the props.
  const [showsExpiation, setShowsExpiation] = useState(false);
  // Of these notes only kaffarah_info is looked for here, and it stands behind a link until she
  // taps it. The list of notes itself comes from notesOn.
  const { prayer, fasting, intercourse, ghusl, permitted, notes } = rulingsFor(day);
  return (
    <View style={{ gap: 8 }}>
      <View>
        <Text>{texts.prayer[prayer]}</Text>
        <Text>{texts.fasting[fasting]}</Text>
        <Text>{texts.intercourse[intercourse]}</Text>
        <Text>{texts.ghusl[ghusl]}</Text>
      </View>
      {permitted.length > 0 && (
        <Text>
          {tx("Toegestaan: ", "Permitted: ", "مباح: ")}
          {permitted.map((act) => texts.permitted[act]).join("، ")}
        </Text>
      )}
      {notesOn(day, dayBefore).map((note) => (
        <Hint key={note}>{`• ${texts.notes[note]}`}</Hint>
      ))}
      {notes.includes("kaffarah_info") &&
        (showsExpiation ? (
          <Hint>{`• ${texts.notes.kaffarah_info}`}</Hint>
        ) : (
          <Row>
            <TextLink title={tx("Meer", "More", "المزيد")} onPress={() => setShowsExpiation(true)} />
          </Row>
        ))}
      {day.advisories.map((advisory) => (
        <Text key={advisory} strong style={{ color: ofAdvisory }}>{`⚠ ${texts.advisory[advisory]}`}</Text>
      ))}
    </View>
  );
}
