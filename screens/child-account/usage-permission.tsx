import { type Href, Redirect, router, useLocalSearchParams } from "expo-router";
import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { CHILD_MONITORING_ENABLED } from "@/constants/build";
import { requestUsageStatsPermission } from "@/lib/child-mode/usage-store";
import { useMonitoringSetup } from "@/lib/child-mode/use-monitoring-setup";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { showAlert } from "@/platform/alert";
import { openAppSettings } from "@/platform/permissions";

/** Switches on, on the child's own phone, that its parents see which apps it uses. */
export default function UsagePermissionScreen() {
  return CHILD_MONITORING_ENABLED ? <SetUp /> : <Redirect href="/(tabs)" />;
}

const goBack = () => goBackOr("/(tabs)");

function SetUp() {
  const { language } = useTexts();
  const step = useMonitoringSetup(language);
  return (
    <ScreenContainer>
      <ScreenScroll centered>
        {step === "checking" && <Checking />}
        {step === "not-installed" && <Installation />}
        {step === "not-allowed" && <Activation />}
        {step === "no-notice" && <NoticeNeeded />}
        {step === "works" && <Success />}
      </ScreenScroll>
    </ScreenContainer>
  );
}

function Checking() {
  const { tx } = useTexts();
  const { primary } = useReadableColors();
  return (
    <>
      <ActivityIndicator size="large" color={primary} />
      <Text tone="muted" align="center">
        {tx("Beveiliging controleren…", "Checking protection…", "جارٍ التحقق من الحماية…")}
      </Text>
    </>
  );
}

const Head = ({ sign, title }: { sign: string; title: string }) => (
  <>
    <Text role="none" align="center" style={styles.sign}>
      {sign}
    </Text>
    <Text size="title" align="center">
      {title}
    </Text>
  </>
);

const Lines = ({ lines }: { lines: string[] }) => lines.map((line) => <Text key={line}>{line}</Text>);

function Installation() {
  const { tx } = useTexts();
  return (
    <>
      <Head sign="🔧" title={tx("Vereist APK-installatie", "Requires APK installation", "يتطلب التثبيت كتطبيق APK")} />
      <Text align="center">
        {tx(
          "Om andere apps te volgen moet Veltari als APK op de telefoon van het kind staan, en niet via de ontwikkelversie draaien.",
          "To monitor other apps, Veltari has to be installed as an APK on the child's phone and not run through the development client.",
          "لمراقبة التطبيقات الأخرى يجب تثبيت فيلتاري كتطبيق APK على هاتف الطفل، لا تشغيله عبر نسخة التطوير.",
        )}
      </Text>
      <View>
        <Text strong>{tx("Na installatie kunt u:", "After installation, you can:", "بعد التثبيت، ستتمكن من:")}</Text>
        <Lines
          lines={[
            tx("Alle gebruikte apps zien", "See all used apps", "رؤية جميع التطبيقات المستخدمة"),
            tx("De gebruiksduur per app bekijken", "View usage duration per app", "معرفة مدة استخدام كل تطبيق"),
            tx(
              "Apps categoriseren (games, sociaal, educatief...)",
              "Categorize apps (games, social, education...)",
              "تصنيف التطبيقات (ألعاب، تواصل، تعليم...)",
            ),
            tx(
              "Waarschuwingen ontvangen bij overmatig gebruik",
              "Receive alerts for excessive usage",
              "تلقي تنبيهات عند الاستخدام المفرط",
            ),
          ].map((line) => `• ${line}`)}
        />
      </View>
      <Card>
        <Text strong>{tx("📋 Activeringsstappen:", "📋 Activation steps:", "📋 خطوات التفعيل:")}</Text>
        <Lines
          lines={[
            tx(
              "1. Publiceer de app als APK (Publish-knop)",
              "1. Publish the app as APK (Publish button)",
              "1. انشر التطبيق كـ APK (زر Publish)",
            ),
            tx(
              "2. Installeer APK op het telefoon van het kind",
              "2. Install APK on the child's phone",
              "2. ثبّت APK على هاتف الطفل",
            ),
            tx("3. Open dit scherm opnieuw", "3. Open this screen again", "3. افتح هذه الشاشة مرة أخرى"),
            tx(
              "4. Verleen toegang tot gebruiksgegevens",
              "4. Grant usage data access permission",
              "4. امنح إذن الوصول لبيانات الاستخدام",
            ),
          ]}
        />
      </Card>
      <Button title={tx("Begrepen", "Got it", "فهمت")} onPress={goBack} />
    </>
  );
}

function NoticeNeeded() {
  const { tx } = useTexts();
  return (
    <>
      <Head
        sign="🔔"
        title={tx(
          "Schakel meldingen in om monitoring te starten",
          "Enable notifications to start monitoring",
          "فعّل الإشعارات لبدء المراقبة",
        )}
      />
      <Text align="center">
        {tx(
          "We verzamelen of delen geen gebruiksgegevens tenzij op dit apparaat een permanente monitoringmelding zichtbaar is. Schakel Veltari-meldingen in en keer daarna terug.",
          "We do not collect or share usage data unless a persistent monitoring notice is visible on this device. Enable Veltari notifications, then return here.",
          "لن نجمع أو نشارك بيانات الاستخدام ما لم يظهر إشعار مراقبة دائم على هذا الجهاز. فعّل إشعارات فيلتاري ثم ارجع إلى هذه الشاشة.",
        )}
      </Text>
      <Button
        title={tx("App-instellingen openen", "Open App Settings", "فتح إعدادات التطبيق")}
        onPress={() => openAppSettings()}
      />
    </>
  );
}

/** A route of this app, and no address of another site. */
const isRoute = (text?: string): text is string => /^\/(?![/\\])/.test(text ?? "");

function Success() {
  const { tx } = useTexts();
  const { returnTo } = useLocalSearchParams<{ returnTo?: string }>();
  return (
    <>
      <Head
        sign="✅"
        title={tx(
          "Monitoring succesvol geactiveerd!",
          "Monitoring successfully activated!",
          "تم تفعيل المراقبة بنجاح!",
        )}
      />
      <Text align="center">
        {tx(
          "App-gebruik op dit apparaat wordt nu bijgehouden en rapporten worden naar de ouders gestuurd.",
          "App usage on this device will now be tracked and reports sent to parents.",
          "سيتم الآن تتبع استخدام التطبيقات على هذا الجهاز وإرسال التقارير للوالدين.",
        )}
      </Text>
      <Card tone="success">
        <Text>
          {tx(
            "📊 Gegevens worden automatisch verzameld en verzonden bij het openen van de app",
            "📊 Data is collected automatically and sent when the app is opened",
            "📊 البيانات تُجمع تلقائياً وتُرسل عند فتح التطبيق",
          )}
        </Text>
      </Card>
      <Button
        title={tx("Klaar", "Done", "تم")}
        onPress={() => (isRoute(returnTo) ? router.replace(returnTo as Href) : goBack())}
      />
    </>
  );
}

function Activation() {
  const { t, tx } = useTexts();

  function openSettings() {
    if (requestUsageStatsPermission()) return;
    showAlert(
      t("ui.error"),
      tx(
        "Kon instellingen niet openen. Ga handmatig naar: Instellingen > Apps > Speciale toegang > Gebruiksgegevens",
        "Could not open settings. Please go manually to: Settings > Apps > Special access > Usage data access",
        "لم نتمكن من فتح الإعدادات. يرجى الذهاب يدوياً إلى: الإعدادات > التطبيقات > الوصول الخاص > الوصول إلى بيانات الاستخدام",
      ),
    );
  }

  return (
    <>
      <Head sign="🛡️" title={tx("App-monitoring activeren", "Activate App Monitoring", "تفعيل مراقبة التطبيقات")} />
      <Why />
      <Card tone="warning">
        <Text size="small">
          {tx(
            "🔒 Privacy: Gegevens worden lokaal opgeslagen en alleen naar het gekoppelde ouderaccount gestuurd. We delen geen gegevens met derden.",
            "🔒 Privacy: Data is stored locally and only sent to the linked parent account. We do not share data with any third party.",
            "🔒 الخصوصية: البيانات تُخزن محلياً وتُرسل فقط لحساب الوالدين المرتبط. لا نشارك البيانات مع أي طرف ثالث.",
          )}
        </Text>
      </Card>
      <Steps />
      <Button
        title={`⚙️ ${tx("Open toegangsinstellingen", "Open Access Settings", "فتح إعدادات الوصول")}`}
        onPress={openSettings}
      />
      <TextLink
        tone="muted"
        title={tx("Overslaan (later activeren)", "Skip (activate later)", "تخطي (يمكنك التفعيل لاحقاً)")}
        onPress={goBack}
      />
    </>
  );
}

const SignedLine = ({ sign, children }: { sign: ReactNode; children: string }) => (
  <Row align="flex-start">
    {sign}
    <Text style={{ flex: 1 }}>{children}</Text>
  </Row>
);

function Why() {
  const { tx } = useTexts();
  const reasons = [
    ["📱", tx("Dagelijks gebruikte apps zien", "See daily used apps", "معرفة التطبيقات المستخدمة يومياً")],
    ["⏱️", tx("Gebruiksduur per app berekenen", "Calculate usage time per app", "حساب مدة استخدام كل تطبيق")],
    ["📊", tx("Rapporten naar ouders sturen", "Send reports to parents", "إرسال تقارير للوالدين")],
    ["⚠️", tx("Waarschuwen bij overmatig gebruik", "Alert on excessive usage", "تنبيه عند الاستخدام المفرط")],
  ];
  return (
    <Card>
      <Text>
        {tx(
          "Om de apps die uw kind gebruikt te monitoren, hebben we toegang tot gebruiksgegevens nodig. Dit stelt ons in staat om:",
          "To monitor the apps your child uses, we need access to usage data. This allows us to:",
          "لمراقبة التطبيقات التي يستخدمها طفلك، نحتاج إذن الوصول إلى بيانات الاستخدام. هذا يسمح لنا بـ:",
        )}
      </Text>
      {reasons.map(([sign, reason]) => (
        <SignedLine key={sign} sign={<Text>{sign}</Text>}>
          {reason}
        </SignedLine>
      ))}
    </Card>
  );
}

function Steps() {
  const { tx, dig } = useTexts();
  const { primary } = useColors();
  const steps = [
    tx(
      "Druk op de knop hieronder om instellingen te openen",
      "Press the button below to open settings",
      "اضغط على الزر أدناه لفتح الإعدادات",
    ),
    tx('Zoek de app "Veltari" in de lijst', 'Find the app "Veltari" in the list', 'ابحث عن تطبيق "فيلتاري" في القائمة'),
    tx("Schakel toegang tot gebruiksgegevens in", "Enable usage data access", "فعّل إذن الوصول لبيانات الاستخدام"),
    tx("Keer terug naar de app", "Return to the app", "ارجع إلى التطبيق"),
  ];
  return (
    <Card>
      <Text size="heading">{tx("Stappen:", "Steps:", "خطوات التفعيل:")}</Text>
      {steps.map((step, place) => (
        <SignedLine
          key={step}
          sign={
            <View style={[styles.number, { backgroundColor: primary }]}>
              <Text size="small" strong tone="onPrimary" align="center" allowFontScaling={false}>
                {dig(place + 1)}
              </Text>
            </View>
          }
        >
          {step}
        </SignedLine>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  sign: { fontSize: 56, lineHeight: 72 },
  number: { width: 24, height: 24, borderRadius: 12, justifyContent: "center" },
});
