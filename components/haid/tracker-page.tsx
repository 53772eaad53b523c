import { useState } from "react";
import { View } from "react-native";
import { useScrollTo } from "@/components/form/use-scroll-to";
import { InSight } from "@/components/ui/in-sight";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useToday } from "@/lib/calendar/use-today";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import type { HaidDay, HaidSettings } from "@/lib/haid/cycle-data";
import { haidText } from "@/lib/haid/texts";
import { monthOf, readTracker } from "@/lib/haid/tracker";
import { useCycleChanges } from "@/lib/haid/use-cycle-changes";
import { useTexts } from "@/lib/i18n/use-texts";
import { BirthQuestion } from "./birth-question";
import { CycleOverview } from "./cycle-overview";
import { DayCard } from "./day-card";
import { MonthCard } from "./month-card";
import { PredictionsCard } from "./predictions-card";
import { PurityQuestion } from "./purity-question";
import { RulingsReference } from "./rulings-reference";
import { SettingsCard } from "./settings-card";

type Props = {
  days: readonly HaidDay[];
  settings: HaidSettings;
  /** A reminder brought her here, to say whether she is pure. */
  asksPurity: boolean;
  showsSettings: boolean;
  onCloseSettings: () => void;
};

/** The tracker of a woman who keeps one. */
export function TrackerPage({ days, settings, asksPurity, showsSettings, onCloseSettings }: Props) {
  const { language, tx } = useTexts();
  const confirm = useConfirm();
  const changes = useCycleChanges();
  const { ref, place, to: scrollTo } = useScrollTo<"day">();
  const today = useToday();
  // What is chosen holds until midnight. On a page that stays open, a tap would else change a day of the past.
  const [chosen, setChosen] = useState({ on: today, selected: today, month: monthOf(today) });
  const { selected, month } = chosen.on === today ? chosen : { selected: today, month: monthOf(today) };
  const choose = (choice: { selected?: string; month?: string }) =>
    setChosen({ on: today, selected, month, ...choice });
  const texts = haidText(language);
  const tracker = readTracker(days, settings, today);

  const logToday = (flow: HaidDay["flow"]) => changes.noteDay({ date: today, flow, color: null, ghusl: false });

  async function disable() {
    const isSure = await confirm({
      title: tx("Uitschakelen?", "Disable?", "إيقاف الميزة؟"),
      message: texts.consent,
      action: tx("Uitschakelen en wissen", "Disable and delete", "إيقاف وحذف"),
      destructive: true,
    });
    if (!isSure) return;
    onCloseSettings();
    changes.disable();
  }

  return (
    <ScreenScroll ref={ref}>
      <BirthQuestion settings={settings} />
      <CycleOverview outlook={tracker.outlook} texts={texts} today={today} onLogToday={logToday} />
      {showsSettings && (
        <InSight scroll={ref}>
          <SettingsCard
            settings={settings}
            isSaving={changes.isSaving}
            onSave={changes.save}
            onDisable={disable}
            onClose={onCloseSettings}
          />
        </InSight>
      )}
      {asksPurity && tracker.isExcused && (
        <InSight scroll={ref}>
          <PurityQuestion
            onPure={() => {
              choose({ selected: today });
              changes.noteDay({ date: today, flow: "dry" });
            }}
          />
        </InSight>
      )}
      <View onLayout={place("day")}>
        <DayCard
          date={selected}
          today={today}
          record={days.find(({ date }) => date === selected)}
          tracker={tracker}
          texts={texts}
          onPick={(date) => choose({ selected: date, month: monthOf(date) })}
          onNote={changes.noteDay}
          onClear={changes.clearDay}
        />
      </View>
      <MonthCard
        month={month}
        selected={selected}
        today={today}
        days={days}
        tracker={tracker}
        texts={texts}
        onMonth={(shown) => choose({ month: shown })}
        onSelect={(date) => {
          choose({ selected: date });
          // The day itself stands above the month.
          scrollTo("day");
        }}
      />
      <PredictionsCard tracker={tracker} texts={texts} />
      <RulingsReference />
    </ScreenScroll>
  );
}
