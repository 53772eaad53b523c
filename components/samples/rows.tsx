/*
 * Shows the rows that stand inside a card, with badges and figures between them. The first samples
 * only display fixed values, while the check rows and the stepper hold state, so that pressing
 * them has a visible effect.
 */
import { useState } from "react";
import { Card } from "@/components/ui/card";
import { CheckRow } from "@/components/ui/check-row";
import { InfoRow } from "@/components/ui/info-row";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { StepperRow } from "@/components/ui/stepper";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * The values differ on purpose in form: a text, a number, a null for something unknown, and a text
 * long enough to try the width of the row.
 */
export function InfoRowSample() {
  const { t, tx } = useTexts();
  return (
    <Card style={{ gap: 4 }}>
      <InfoRow glyph="location-city" label={t("settings.gps_city")} value={tx("Utrecht", "Utrecht", "أوترخت")} />
      <InfoRow glyph="groups" label={t("settings.children")} value={3} />
      <InfoRow glyph="phone" label={tx("Telefoon", "Phone", "الهاتف")} value={null} />
      <InfoRow
        glyph="school"
        label={tx("Onderwijs", "Education", "التعليم")}
        value={tx("Islamitische basisschool in de buurt", "Islamic school nearby", "مدرسة إسلامية قريبة من البيت")}
      />
    </Card>
  );
}

export function FiguresSample() {
  const { tx } = useTexts();
  // These write figures in the manner of the user's language, so the samples pass bare numbers and
  // times: 62 for a percentage, 3 and 5 for a fraction.
  const { percent, fraction, range } = useFigures();
  return (
    <Card style={{ gap: 4 }}>
      <InfoRow label={tx("Voortgang", "Progress", "التقدّم")} value={percent(62)} />
      <InfoRow label={tx("Gedaan", "Done", "المنجز")} value={fraction(3, 5)} />
      <InfoRow label={tx("Tijd", "Time", "الوقت")} value={range("12:10", "12:45")} />
    </Card>
  );
}

/**
 * Goes through the named tones, one badge without a tone, and one with a colour of its own. The
 * row wraps, since so many badges may not fit on one line.
 */
export function StatusBadgeSample() {
  const { t, tx } = useTexts();
  return (
    <Row wrap gap={8}>
      <StatusBadge title={tx("Wacht", "Waiting", "بانتظار الرد")} tone="warning" glyph="schedule" />
      <StatusBadge title={tx("Aanvaard", "Accepted", "مقبول")} tone="success" glyph="check" />
      <StatusBadge title={tx("Afgewezen", "Refused", "مرفوض")} tone="error" />
      <StatusBadge title={t("shared_updates.new")} tone="primary" />
      <StatusBadge title={tx("Gesloten", "Closed", "مغلق")} />
      <StatusBadge title={tx("Huiswerk", "Homework", "واجبات")} tone="#7C3AED" />
    </Row>
  );
}

export function CheckRowSample() {
  const { tx } = useTexts();
  // Each row has its own state, so they can be checked apart. This one starts checked, which shows
  // the struck title at once.
  const [isRead, setIsRead] = useState(true);
  const [agreed, setAgreed] = useState(false);
  return (
    <Card style={{ gap: 0 }}>
      <CheckRow
        strike
        title={tx("Samen Koran lezen", "Read Quran together", "قراءة القرآن معًا")}
        hint={tx("Elke avond", "Every evening", "كل مساء")}
        checked={isRead}
        onChange={setIsRead}
      />
      <CheckRow
        title={tx("Ook met mijn vrouw delen", "Share with my wife too", "المشاركة مع زوجتي أيضًا")}
        checked={agreed}
        onChange={setAgreed}
      />
    </Card>
  );
}

export function StepperSample() {
  const { t, tx, dig } = useTexts();
  // Starts in the middle of the range: with steps of 5, three presses up go from 15 to the maximum
  // of 30. The title is made from the same value, so it follows each step.
  const [minutes, setMinutes] = useState(15);
  return (
    <Card>
      <StepperRow
        label={tx("Eerder herinneren", "Remind earlier", "التذكير المبكر")}
        value={minutes}
        onChange={setMinutes}
        max={30}
        step={5}
        title={`${dig(minutes)} ${t("ui.min")}`}
      />
    </Card>
  );
}
