import { ExpandableSection } from "@/components/ui/expandable-section";
import { SwitchRow } from "@/components/ui/switch-row";
import { Hint } from "@/components/ui/text";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { dailyCheckinPrefs, scheduleDailyCheckinNotification } from "@/lib/notifications/daily-reminders";
import {
  type IslamicRemindersPrefs,
  islamicRemindersPrefs,
  scheduleIslamicReminders,
} from "@/lib/notifications/islamic-reminders";
import { type Planning, usePlannedPreferences } from "@/lib/notifier/use-planning";
import { scheduleWeeklyReminder, weeklyReminderPrefs } from "@/lib/weekly/weekly-reminders";

const ISLAMIC: [keyof IslamicRemindersPrefs, Texts][] = [
  ["istighfar", ["Istighfaar", "Istighfaar", "الاستغفار"]],
  ["morningAdhkar", ["Ochtend-adhkaar", "Morning Adhkaar", "أذكار الصباح"]],
  ["eveningAdhkar", ["Avond-adhkaar", "Evening Adhkaar", "أذكار المساء"]],
  ["qiyamAlLayl", ["Qiyaam al-Layl", "Qiyaam al-Layl", "قيام الليل"]],
];

export function IslamicSection({ planning }: { planning: Planning }) {
  const { tx } = useTexts();
  const [chosen, change] = usePlannedPreferences(islamicRemindersPrefs, scheduleIslamicReminders, planning);
  return (
    <ExpandableSection
      glyph="auto-awesome"
      title={tx("Islamitische herinneringen", "Islamic Reminders", "تذكيرات إسلامية")}
    >
      <Hint>
        {tx(
          "Dagelijkse herinneringen aan istighfaar, ochtend- en avond-adhkaar en qiyaam al-layl.",
          "Daily reminders for Istighfaar, morning/evening adhkaar, and Qiyaam al-Layl.",
          "تذكيرات يومية بالاستغفار وأذكار الصباح والمساء وقيام الليل.",
        )}
      </Hint>
      {ISLAMIC.map(([part, name]) => (
        <SwitchRow
          key={part}
          title={tx(...name)}
          value={chosen[part].enabled}
          onChange={(enabled) => change({ [part]: { ...chosen[part], enabled } })}
        />
      ))}
    </ExpandableSection>
  );
}

export function CheckinSection({ planning }: { planning: Planning }) {
  const { tx } = useTexts();
  const [{ enabled }, change] = usePlannedPreferences(dailyCheckinPrefs, scheduleDailyCheckinNotification, planning);
  return (
    <ExpandableSection glyph="fact-check" title={tx("Dagelijkse check-in", "Daily Check-in", "التقييم اليومي")}>
      <Hint>
        {tx(
          "Dagelijkse herinnering om op het startscherm uw persoonlijke evaluatie in te vullen.",
          "Daily reminder to complete your personal review on the home tab.",
          "تذكير يومي لإكمال مراجعتك الشخصية في الصفحة الرئيسية.",
        )}
      </Hint>
      <SwitchRow
        title={tx("Herinnering aan de check-in", "Daily check-in reminder", "تذكير التقييم اليومي")}
        value={enabled}
        onChange={(isOn) => change({ enabled: isOn }, { asks: isOn })}
      />
    </ExpandableSection>
  );
}

export function WeeklySection({ planning }: { planning: Planning }) {
  const { tx } = useTexts();
  const [{ enabled }, change] = usePlannedPreferences(weeklyReminderPrefs, scheduleWeeklyReminder, planning);
  return (
    <ExpandableSection glyph="date-range" title={tx("Wekelijkse herinnering", "Weekly Reminder", "التذكير الأسبوعي")}>
      <Hint>
        {tx(
          "Wekelijkse herinnering om de opvoeddoelen en de voortgang te bekijken.",
          "Weekly reminder to review parenting goals and progress.",
          "تذكير أسبوعي لمراجعة أهداف التربية والتقدم.",
        )}
      </Hint>
      <SwitchRow
        title={tx("Wekelijkse herinnering inschakelen", "Enable Weekly Reminder", "تفعيل التذكير الأسبوعي")}
        value={enabled}
        onChange={(isOn) => change({ enabled: isOn }, { asks: isOn })}
      />
    </ExpandableSection>
  );
}
