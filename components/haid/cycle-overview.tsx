/*
 * Puts together what the outlook has to say: a question about bleeding, the phases of the cycle
 * with their countdowns, and a medical note for her age. Nothing is predicted here; the figures
 * come ready in the outlook, and the parts only choose what to show. The main switch is whether
 * the phases are personalized: if so, her cycle day, countdowns and dates appear, and otherwise
 * just the general division with a note.
 */
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import type { HaidDay } from "@/lib/haid/cycle-data";
import type { CycleOutlook } from "@/lib/haid/outlook";
import { ageBand, ageYears, type CyclePhases } from "@/lib/haid/predict";
import { type HaidText, phaseColors } from "@/lib/haid/texts";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { PhaseBar } from "./phase-bar";
import { StillBleedingButtons } from "./still-bleeding-buttons";

type Props = {
  outlook: CycleOutlook;
  texts: HaidText;
  today: string;
  /**
   * Gets the flow that she answers with; saving it for today is up to the caller.
   */
  onLogToday: (flow: HaidDay["flow"]) => void;
};

/** Whether she still bleeds, the parts of her cycle, and what doctors say of her age. */
export function CycleOverview({ outlook, texts, today, onLogToday }: Props) {
  const { phases } = outlook;
  // The question stands apart from the phases and can appear without them. The breakdown and the
  // medical note both need them.
  return (
    <>
      {outlook.asksWhetherStillBleeding && <StillBleeding texts={texts} onAnswer={onLogToday} />}
      {phases && <Breakdown phases={phases} countdowns={outlook.countdowns} texts={texts} />}
      {phases && <MedicalInformation texts={texts} today={today} />}
    </>
  );
}

/**
 * The border in the warning colour sets this card apart from those below it.
 */
function StillBleeding({ texts, onAnswer }: { texts: HaidText; onAnswer: Props["onLogToday"] }) {
  const { warning } = useColors();
  return (
    <Card style={{ borderColor: warning }}>
      <View style={{ gap: 4 }}>
        <Text size="heading">{texts.log.stillBleeding}</Text>
        <Hint>{texts.log.confirmHint}</Hint>
      </View>
      <StillBleedingButtons texts={texts} onAnswer={onAnswer} />
    </Card>
  );
}

type BreakdownProps = { phases: CyclePhases; countdowns: CycleOutlook["countdowns"]; texts: HaidText };

function Breakdown({ phases, countdowns, texts }: BreakdownProps) {
  const { dig } = useTexts();
  const { overview } = texts;
  // Null means that there is no countdown. The checks below compare with null because 0 is a real
  // value that has to be shown.
  const { nextHaidDays, fertileDays } = countdowns;
  // The cycle day is used only when personalized, both in the text and as the marker on the bar;
  // otherwise the bar gets no marked day.
  const { personalized, cycleDay } = phases;
  return (
    <Card>
      <Text size="heading">{overview.breakdownTitle}</Text>
      {personalized && (
        <View style={{ gap: 2 }}>
          <Text strong>{dig(overview.cycleDay(cycleDay))}</Text>
          {nextHaidDays !== null && <Text>{dig(overview.nextHaid(nextHaidDays))}</Text>}
          {fertileDays !== null && (
            <>
              <Text>{dig(overview.fertileIn(fertileDays))}</Text>
              <Hint>{`⚠ ${texts.fertileWarning}`}</Hint>
            </>
          )}
        </View>
      )}
      <View style={styles.bar}>
        <PhaseBar {...phases} markedDay={personalized ? cycleDay : undefined} />
      </View>
      <Legend phases={phases} texts={texts} />
      {!personalized && <Hint>{overview.personalizedNote}</Hint>}
    </Card>
  );
}

/**
 * The phases that come in are the whole result, and the ones taken out of it are the list of
 * parts, under the same name.
 */
function Legend({ phases: { phases, personalized }, texts: { overview } }: Pick<BreakdownProps, "phases" | "texts">) {
  const { dig } = useTexts();
  const { range } = useFigures();
  // These have to be hex colours, because the border is made by cutting off what follows the first
  // seven characters: "#11223344" becomes "#112233", and a colour without transparency stays as it
  // is.
  const phaseColor = phaseColors(useColors());
  // The days from and to are shown only when personalized; the share and the number of days are
  // there in both cases.
  return (
    <View style={{ gap: 8 }}>
      {phases.map(({ key, pct, days, from, to }) => (
        <Row key={key} gap={8} align="flex-start">
          {/* The pale ones would be lost on a dark ground without the full colour around them. */}
          <View
            style={[
              styles.dot,
              { backgroundColor: phaseColor[key], borderColor: phaseColor[key].slice(0, FULL_COLOR) },
            ]}
          />
          <View style={{ flex: 1 }}>
            <Text size="small">{`${overview.phase[key]} · ${dig(overview.pctDays(pct, days))}`}</Text>
            {personalized && <Hint>{range(from, to, " – ")}</Hint>}
          </View>
        </Row>
      ))}
    </View>
  );
}

function MedicalInformation({ texts: { medical }, today }: { texts: HaidText; today: string }) {
  const { dig } = useTexts();
  const { birthDate } = useAppState().state.parentProfile;
  // With no band for her age, the text that goes by "addBirthDate" is shown instead. Each band
  // must be a key of the medical texts, so a new one needs its text there.
  const band = ageBand(ageYears(birthDate, today));
  return (
    <Card>
      <Text strong>{medical.title}</Text>
      <Text size="small">{dig(medical[band ?? "addBirthDate"])}</Text>
    </Card>
  );
}

/** "#RRGGBB", without how much shines through. */
const FULL_COLOR = 7;

/**
 * The row aligns to the top, so the dot is moved down by 4 to stand beside the first line of its
 * text.
 */
const styles = StyleSheet.create({
  // Room for the marker, which is taller than the bar.
  bar: { paddingVertical: 4 },
  dot: { width: 12, height: 12, borderRadius: 6, borderWidth: 1.5, marginTop: 4 },
});
