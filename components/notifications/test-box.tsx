/*
 * Checks on the phone itself whether notifications work. Three buttons start three async jobs: a
 * test notification, restoring the phone's sound and a full-screen report. They all pass through
 * one wrapper that shows the job as busy and swallows its failure. Above them stands either the
 * number of scheduled notifications or, without a usable saved place, a way to set one.
 */
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useJobs } from "@/lib/async/use-jobs";
import { useTexts } from "@/lib/i18n/use-texts";
import { openTab } from "@/lib/navigation/open-tab";
import { fullScreenDiagReport } from "@/lib/notifications/full-screen-alarm";
import { restorePhoneSound } from "@/lib/notifications/iqamah-silence";
import { parseUsablePlace } from "@/lib/notifications/prayer-days";
import { notificationPrefs } from "@/lib/notifications/prayer-reminders";
import { sendTestNotification } from "@/lib/notifications/test-notification";
import { recount } from "@/lib/notifier/initialize";
import type { Planning } from "@/lib/notifier/use-planning";
import { openFullScreenPermission } from "@/lib/permissions/settings-pages";
import { PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import { useStored } from "@/lib/store/use-stored";
import { showAlert } from "@/platform/alert";
import { giveHaptic } from "@/platform/haptics";

/** Lets the user see and hear that notifications come, and bring back the sound of a phone that stayed silent. */
export function TestBox({ planning }: { planning: Planning }) {
  const { tx, language } = useTexts();
  // One runner for the three jobs, keyed by name, so that a button's busy state follows its own
  // job and not that of its neighbours.
  const jobs = useJobs<"test" | "sound" | "screen">();

  // The order matters. Planning is asked first, and a refusal ends the job before anything is
  // sent. The sound is loaded at the moment of the press, so a choice made just before in the
  // settings counts. The recount follows the sending, and the haptic comes last, so it is felt
  // only when every earlier step succeeded.
  const test = async () => {
    if (!(await planning.ask())) return;
    const { adhanSound } = await notificationPrefs.load();
    await sendTestNotification(language, adhanSound);
    await recount();
    giveHaptic("light");
  };

  // A false result and a true one both end in an alert; false is explained as missing Do Not
  // Disturb access. If the call rejects instead, no alert appears, because the wrapper below
  // swallows the error.
  const restoreSound = async () => {
    const isRestored = await restorePhoneSound();
    showAlert(
      tx("Telefoongeluid", "Phone sound", "صوت الهاتف"),
      isRestored
        ? tx("Telefoongeluid hersteld.", "Phone sound restored.", "تمت استعادة صوت الهاتف.")
        : tx(
            "Kon niet herstellen — geef 'Niet storen'-toegang.",
            "Couldn't restore — grant Do Not Disturb access, then try again.",
            "تعذّر — امنح إذن «عدم الإزعاج» ثم أعد المحاولة.",
          ),
    );
  };

  // Waits for the report before it opens the alert, since the report's text is part of the
  // message, set under the hint after a blank line. The first alert button leads to the permission
  // page, the other just closes.
  const testFullScreen = async () => {
    const report = await fullScreenDiagReport(8);
    giveHaptic("medium");
    const hint = tx(
      "Bovenaan ✅ (werkt nu als alarm). Voor centraal: schakel 'Volledig scherm' in, vergrendel en test opnieuw:",
      "It shows at the top ✅ and now works like an alarm (no Alarms permission needed). To show it centre-screen over the lock, enable 'Full-screen notifications', then lock and test again:",
      "الإشعار يظهر في الأعلى ✅، ويعمل الآن كالمنبّه بلا حاجةٍ لإذن المنبّهات. ولإظهاره في وسط الشاشة فوق القفل، فعّل «إشعارات ملء الشاشة» ثمّ اقفل الهاتف وأعد الاختبار:",
    );
    showAlert(tx("Centraal tonen", "Show centre-screen", "لإظهار الإشعار في وسط الشاشة"), `${hint}\n\n${report}`, [
      { text: tx("Volledig", "Full-screen", "إذن ملء الشاشة"), onPress: openFullScreenPermission },
      { text: tx("Sluiten", "Close", "إغلاق"), style: "cancel" },
    ]);
  };

  // The keys must match the names given to useJobs above, because doing() uses the same name to
  // look up the function and to track the job.
  const work = { test, sound: restoreSound, screen: testFullScreen };
  // Builds the props that a button spreads in. All three functions are async, so an error thrown
  // inside them arrives as a rejection and is caught here; the job then simply ends and the button
  // is free again.
  const doing = (name: keyof typeof work) => ({
    busy: jobs.isRunning(name),
    onPress: () => jobs.run(name, () => work[name]().catch(() => {})),
  });
  return (
    <Card style={{ gap: 12 }}>
      <Text size="heading">{tx("Meldingen testen", "Test notifications", "اختبار الإشعارات")}</Text>
      <Planned count={planning.count} />
      <Row wrap gap={8}>
        <Button title={tx("Test", "Test", "اختبار")} style={half} {...doing("test")} />
        <Button
          kind="secondary"
          title={tx("Geluid herstellen", "Restore sound", "استعادة الصوت")}
          style={half}
          {...doing("sound")}
        />
      </Row>
      <Button
        kind="secondary"
        title={tx("Test volledig scherm", "Full-screen test", "اختبار ملء الشاشة")}
        glyph="fullscreen"
        {...doing("screen")}
      />
    </Card>
  );
}

/**
 * Lets two buttons share a row when it has room for both. With a gap of 8 they need 130 + 130 + 8
 * = 268; a row of 300 leaves 32 over, so each becomes 146 wide. On a narrower row the second wraps
 * and grows to the full width.
 */
const half = { flexGrow: 1, flexBasis: 130 };

/** How many are on their way, or what is missing for them. */
function Planned({ count }: { count: number }) {
  const { tx, dig } = useTexts();
  // Null stands for no usable place. A count of 0 is still shown as a number when there is a
  // place, so zero and a missing place stay distinct.
  const place = useStored(PRAYER_LOCATION_KEY, parseUsablePlace);
  if (place !== null) {
    return (
      <Text tone="muted">
        {tx("Geplande meldingen: ", "Scheduled notifications: ", "عدد الإشعارات المجدولة: ")}
        {dig(count)}
      </Text>
    );
  }
  return (
    <>
      <Message
        text={tx(
          "Geen locatie opgeslagen; gebedstijden en hun meldingen ontbreken.",
          "No location saved, so prayer times aren't computed and their notifications won't arrive. Set your location on the Prayer Times page.",
          "موقعك غير محفوظ، فلا تُحسب أوقات الصلاة ولا تصل إشعاراتها. حدّد موقعك من صفحة أوقات الصلاة.",
        )}
      />
      <Button
        kind="secondary"
        glyph="my-location"
        title={tx("Naar gebedstijden", "Go to prayer times", "إلى أوقات الصلاة")}
        onPress={() => openTab("/(tabs)/prayer-times")}
      />
    </>
  );
}
