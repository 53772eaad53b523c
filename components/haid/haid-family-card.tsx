/*
 * Shows a woman her state of today on the family tab and lets her log today's bleeding without
 * opening the tracker. Others get nothing, and a woman whose tracker is off gets a card that leads
 * to it. With the tracker on, the stored days and settings are reckoned into a status, a countdown
 * and a phase bar, with at most one question or button below them. An answer goes to the server,
 * after which the cycle is fetched again and the card is drawn from the new data.
 */
import { router } from "expo-router";
import type { ReactNode } from "react";
import { ActivityIndicator, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Chevron } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useToday } from "@/lib/calendar/use-today";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import type { HaidDay, HaidSettings } from "@/lib/haid/cycle-data";
import { classifyToday, cycleOutlook } from "@/lib/haid/outlook";
import { haidText } from "@/lib/haid/texts";
import { useFailureAlert } from "@/lib/haid/use-cycle-changes";
import { useMyCycle } from "@/lib/haid/use-my-cycle";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { BirthQuestion } from "./birth-question";
import { PhaseBar } from "./phase-bar";
import { bleedingButton, StillBleedingButtons } from "./still-bleeding-buttons";

/** For the family tab: how a woman stands today, and today's bleeding in one tap. */
export function HaidFamilyCard() {
  const { isWoman, days, settings, isLoading } = useMyCycle();
  if (!isWoman) return null;
  // While the settings aren't enabled the placeholder stands here, and it alone looks at
  // isLoading, to show a spinner instead of its hint.
  if (!settings.enabled) return <Placeholder isLoading={isLoading} />;
  return (
    <>
      <StatusCard days={days} settings={settings} />
      <BirthQuestion settings={settings} />
    </>
  );
}

function Placeholder({ isLoading }: { isLoading: boolean }) {
  const { tx } = useTexts();
  const { primary } = useReadableColors();
  return (
    <Card>
      <OpenTracker>
        <Text strong>{tx("Menstruatie en reinheid", "Menses and purity", "متابعة الحيض والطهر")}</Text>
        {isLoading ? (
          <Row>
            <ActivityIndicator color={primary} />
          </Row>
        ) : (
          <Hint>
            {tx("Privé — alleen u en uw echtgenoot", "Private — only you and your husband", "خاص — لكِ ولزوجكِ فقط")}
          </Hint>
        )}
      </OpenTracker>
    </Card>
  );
}

function StatusCard({ days, settings }: { days: readonly HaidDay[]; settings: HaidSettings }) {
  const { language, dig } = useTexts();
  const today = useToday();
  const log = useLogToday(today);
  const texts = haidText(language);
  // The outlook and the status are reckoned from the same days, settings and date, so that the
  // question, the countdown and the title speak of the same day.
  const { phases, countdowns, hasOpenRun, asksWhetherStillBleeding } = cycleOutlook(days, settings, today);
  const { status } = classifyToday(days, settings, today);
  const { nextHaidDays, fertileDays } = countdowns;
  // The nearer event is counted down to, and a tie goes to the period. With 20 days to the period
  // and 7 to the fertile days the latter is shown. The tests are against null because 0 days is a
  // real countdown; if both are null there is no line.
  const isPeriodNext = nextHaidDays !== null && (fertileDays === null || nextHaidDays <= fertileDays);
  const countdown = isPeriodNext
    ? texts.overview.nextHaid(nextHaidDays)
    : fertileDays !== null && texts.overview.fertileIn(fertileDays);
  // A start is offered only if no run is open, there are phases to show, and today has no record.
  // Any record of today hides the button, a dry one too.
  const mayHaveStarted = !hasOpenRun && phases !== null && !days.some(({ date }) => date === today);

  return (
    <Card>
      <OpenTracker>
        <Text strong>
          {texts.status[status]}
          {phases?.personalized && ` · ${dig(texts.overview.cycleDay(phases.cycleDay))}`}
        </Text>
        {countdown && <Hint>{dig(countdown)}</Hint>}
        {phases && (
          <View style={{ paddingTop: 8 }}>
            <PhaseBar {...phases} />
          </View>
        )}
      </OpenTracker>
      {asksWhetherStillBleeding ? (
        <>
          <Text strong>{texts.log.stillBleeding}</Text>
          <StillBleedingButtons texts={texts} disabled={log.isRunning} onAnswer={log.note} />
        </>
      ) : (
        mayHaveStarted && (
          <Button
            title={texts.log.startedToday}
            disabled={log.isRunning}
            style={bleedingButton}
            onPress={log.noteStart}
          />
        )
      )}
    </Card>
  );
}

/**
 * The whole block is one tap target that leads to the tracker. The log buttons stay outside it, so
 * that logging doesn't also navigate.
 */
function OpenTracker({ children }: { children: ReactNode }) {
  const { primary } = useReadableColors();
  return (
    <Tappable onPress={() => router.navigate("/haid")}>
      <Row>
        <Glyph name="favorite-border" color={primary} />
        <View style={{ flex: 1, gap: 2 }}>{children}</View>
        <Chevron />
      </Row>
    </Tappable>
  );
}

/** One log at a time; the card shows what the server then answers. */
function useLogToday(date: string) {
  const { t, tx } = useTexts();
  const confirm = useConfirm();
  const { getMine } = trpc.useUtils().cycle;
  const upsertDay = trpc.cycle.upsertDay.useMutation({
    // The promise is returned, so the mutation counts as pending until the fresh cycle is in. The
    // buttons stay disabled until then, and the old question can't be answered twice.
    onSuccess: () => getMine.invalidate(),
    onError: useFailureAlert(),
  });
  const note = (flow: HaidDay["flow"]) => {
    // A tap during a running log is dropped, not queued. Colour and ghusl are sent empty, because
    // this card asks for neither.
    if (!upsertDay.isPending) upsertDay.mutate({ date, flow, color: null, ghusl: false });
  };

  async function noteStart() {
    const isSure = await confirm({
      title: tx("Bloeding registreren?", "Log bleeding?", "تسجيل نزول الدم؟"),
      message: tx(
        "Vandaag als bloedingsdag registreren? U kunt dit daarna aanpassen.",
        "Log today as a day of bleeding? You can change it afterwards.",
        "تسجيلُ اليوم يومَ نزولِ دمٍ؟ يمكنكِ تعديلُه بعد ذلك.",
      ),
      action: t("family.vote_yes"),
    });
    // The check for a running log sits in note, so it is made after the question is answered.
    // Cancelling sends nothing.
    if (isSure) note("blood");
  }
  return { note, noteStart, isRunning: upsertDay.isPending };
}
