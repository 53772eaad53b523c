/*
 * Shows the timing group of the widget settings and writes each change straight to the stored
 * settings. The tab keeps no copy: the new value comes back through the timing prop once the store
 * has changed. The interval goes by its own function, changeInterval, because the phone's
 * background schedule has to follow it; the other controls share one path that changes fields of
 * the group.
 */
import { SwitchRow } from "@/components/ui/switch-row";
import { useTexts } from "@/lib/i18n/use-texts";
import { changeGroup, changeInterval } from "@/widgets/change-settings";
import type { WidgetTiming } from "@/widgets/settings";
import { OptionRow } from "./fields";

/**
 * Minutes, each with its title in Dutch, English and Arabic. The number is what gets stored and
 * what the phone's scheduler is given, so "2 hours" must stand as 120. "as const" keeps the pairs
 * as tuples with literal values, from which OptionRow takes its type.
 */
const INTERVALS = [
  [15, ["15 min", "15 min", "15 دقيقة"]],
  [30, ["30 min", "30 min", "30 دقيقة"]],
  [45, ["45 min", "45 min", "45 دقيقة"]],
  [60, ["1 uur", "1 hour", "ساعة"]],
  [120, ["2 uur", "2 hours", "ساعتين"]],
] as const;
/**
 * The keys are what the settings store, so they must stay as they are when a title is reworded;
 * otherwise a stored choice would match no option.
 */
const DHIKR_CHANGES = [
  ["hourly", ["Elk uur", "Every hour", "كل ساعة"]],
  ["every_prayer", ["Elk gebed", "Every prayer", "كل صلاة"]],
  ["daily", ["Dagelijks", "Daily", "يومياً"]],
] as const;

/**
 * A clock time is written the same in the three languages, so one text fills all three places:
 * clock(3, "03:00") gives [3, ["03:00", "03:00", "03:00"]].
 */
const clock = (hour: number, time: string) => [hour, [time, time, time]] as const;
const STARTS = [clock(0, "00:00"), clock(3, "03:00"), clock(4, "04:00"), clock(5, "05:00"), clock(6, "06:00")];
/**
 * Here 0 means that there is no end, whereas among the starts it is midnight. That is why it has a
 * title of its own instead of a clock time, and why midnight is not offered as an end. The 1
 * stands last because it is an hour past midnight, later than 23:00 in the same evening.
 */
const ENDS = [[0, ["Altijd", "Always", "بلا حد"]], clock(22, "22:00"), clock(23, "23:00"), clock(1, "01:00")] as const;

/** When the widgets are drawn anew. */
export function TimingTab({ timing }: { timing: WidgetTiming }) {
  const { tx } = useTexts();
  // Each control hands over only the field it governs, for example { activeStartHour: 5 }, so it
  // need not know or repeat the rest of the group.
  const change = (fields: Partial<WidgetTiming>) => changeGroup("timing", fields);
  return (
    <>
      <OptionRow
        label={tx("Verversingsinterval", "Update Interval", "فترة التحديث")}
        options={INTERVALS}
        value={timing.updateInterval}
        onChange={changeInterval}
      />
      <SwitchRow
        title={tx("Ververs bij adhan", "Update on Adhan", "تحديث عند الأذان")}
        value={timing.updateOnAdhan}
        onChange={(updateOnAdhan) => change({ updateOnAdhan })}
      />
      <OptionRow
        label={tx("Dhikr verversing", "Dhikr Change", "تغيير الذكر")}
        options={DHIKR_CHANGES}
        value={timing.dhikrChangeInterval}
        onChange={(dhikrChangeInterval) => change({ dhikrChangeInterval })}
      />
      <OptionRow
        label={tx("Actief vanaf", "Active from", "بداية العمل")}
        options={STARTS}
        value={timing.activeStartHour}
        onChange={(activeStartHour) => change({ activeStartHour })}
      />
      <OptionRow
        label={tx("Actief tot", "Active until", "نهاية العمل")}
        options={ENDS}
        value={timing.activeEndHour}
        onChange={(activeEndHour) => change({ activeEndHour })}
      />
    </>
  );
}
