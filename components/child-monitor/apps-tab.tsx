import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { InfoRow } from "@/components/ui/info-row";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useUtcToday } from "@/lib/calendar/use-today";
import { type DaySummary, formatTime, screensOf } from "@/lib/child-monitor/week";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { inkOf } from "@/lib/theme/ink";
import { useColorScheme } from "@/lib/theme/theme-provider";

/** How the child used this app and others today. */
export function AppsTab({ childAccountId }: { childAccountId: number }) {
  const today = { childAccountId, date: useUtcToday() };
  const live = useLive();
  const summary = trpc.childSummary.getDaily.useQuery(today, live);
  const apps = trpc.childAppUsage.getDaily.useQuery(today, live);
  return (
    <>
      <NoAnswer of={[summary, apps]} />
      {summary.data !== undefined && <OwnUse summary={summary.data ?? undefined} />}
      {apps.data && (apps.data.length > 0 ? <OtherApps apps={apps.data} /> : <WhatItTakes />)}
    </>
  );
}

function OwnUse({ summary }: { summary?: DaySummary }) {
  const { tx, dig } = useTexts();
  const screens = screensOf(summary);
  const minutes = summary?.appUsageMinutes ?? 0;
  return (
    <Card>
      <Text size="heading">
        {tx("Intern app-gebruik vandaag", "Internal app usage today", "استخدام التطبيق الداخلي اليوم")}
      </Text>
      {minutes > 0 || screens.length > 0 ? (
        <Card tone="primary" style={styles.total}>
          <InfoRow
            label={`⏱️ ${tx("Totale gebruikstijd", "Total usage time", "إجمالي وقت الاستخدام")}`}
            value={`${dig(minutes)} ${tx("min", "min", "دقيقة")}`}
          />
        </Card>
      ) : (
        <Text tone="muted">
          {tx(
            "Het kind heeft de app vandaag nog niet gebruikt",
            "The child hasn't used the app today yet",
            "لم يستخدم الطفل التطبيق اليوم بعد",
          )}
        </Text>
      )}
      {screens.length > 0 && (
        <View>
          <Text strong>{tx("Bezochte schermen:", "Screens visited:", "الشاشات التي زارها:")}</Text>
          {screens.map((screen) => (
            <Text key={screen}>{`• ${screen}`}</Text>
          ))}
        </View>
      )}
    </Card>
  );
}

const OTHER_GREY = "#9E9E9E";

/** The names with which parents meet these; the child's own pages have others. */
const KINDS: Record<string, { sign: string; color?: string; label?: [nlAndEn: string, ar: string] }> = {
  social: { sign: "👥", color: "#E91E63", label: ["Sociaal", "تواصل"] },
  games: { sign: "🎮", color: "#FF5722", label: ["Games", "ألعاب"] },
  media: { sign: "📺", color: "#9C27B0", label: ["Media", "وسائط"] },
  browser: { sign: "🌐", color: "#2196F3", label: ["Browser", "متصفح"] },
  islamic: { sign: "🕌", color: "#4CAF50", label: ["Islamitisch", "إسلامي"] },
  education: { sign: "📚", color: "#00BCD4", label: ["Educatief", "تعليمي"] },
  news: { sign: "📰" },
  productivity: { sign: "💼" },
};

type App = { packageName: string; appName: string; usageSeconds: number; category: string };

function OtherApps({ apps }: { apps: App[] }) {
  const { tx, dig, language } = useTexts();
  const scheme = useColorScheme();
  const time = (seconds: number) => dig(formatTime(seconds, language));
  const total = apps.reduce((sum, { usageSeconds }) => sum + (usageSeconds ?? 0), 0);
  return (
    <Card>
      <OtherAppsTitle />
      <Card tone="primary" style={styles.total}>
        <InfoRow label={`⏱️ ${tx("Totale schermtijd", "Total screen time", "إجمالي وقت الشاشة")}`} value={time(total)} />
      </Card>
      {apps.map(({ packageName, appName, usageSeconds, category }) => {
        const kind = Object.hasOwn(KINDS, category) ? KINDS[category] : undefined;
        const [latin = category, arabic = category] = kind?.label ?? [];
        const color = kind?.color ?? OTHER_GREY;
        return (
          <Row key={`${packageName} ${appName}`}>
            <View style={[styles.sign, { backgroundColor: `${color}20` }]}>
              <Text align="center">{kind?.sign ?? "📱"}</Text>
            </View>
            <View style={{ flex: 1 }}>
              <Text strong>{appName || packageName}</Text>
              <Text size="small" style={{ color: inkOf(color, scheme) }} maxFontSizeMultiplier={1.2}>
                {tx(latin, latin, arabic)}
              </Text>
            </View>
            <Text strong tone="primary">
              {time(usageSeconds ?? 0)}
            </Text>
          </Row>
        );
      })}
    </Card>
  );
}

function OtherAppsTitle() {
  const { tx } = useTexts();
  return <Text size="heading">{tx("Externe telefoon-apps", "External phone apps", "تطبيقات الهاتف الخارجية")}</Text>;
}

function WhatItTakes() {
  const { tx } = useTexts();
  const lines = [
    tx("Externe app-monitoring vereist:", "External app monitoring requires:", "مراقبة التطبيقات الخارجية تتطلب:"),
    tx("• Android-telefoon", "• Android phone", "• هاتف Android"),
    tx("• UsageStats-toestemming", "• UsageStats permission", "• منح إذن UsageStats"),
    tx(
      "• App geïnstalleerd als APK (niet via browser)",
      "• App installed as APK (not via browser)",
      "• تثبيت التطبيق كـ APK (ليس عبر المتصفح)",
    ),
  ];
  return (
    <Card>
      <OtherAppsTitle />
      <Text size="display" role="none" align="center">
        {"📱"}
      </Text>
      <Text tone="muted">{lines.join("\n")}</Text>
      <Button
        title={`📋 ${tx("Activatiegids", "Activation Guide", "دليل التفعيل")}`}
        onPress={() => router.navigate("/child-account/usage-permission")}
      />
      <Card tone="warning">
        <Text size="small">
          {`ℹ️ ${tx(
            "iOS staat geen monitoring van andere apps toe vanwege Apple-beperkingen",
            "iOS does not allow monitoring other apps due to Apple restrictions",
            "iOS لا يسمح بمراقبة التطبيقات الأخرى بسبب قيود Apple",
          )}`}
        </Text>
      </Card>
    </Card>
  );
}

const styles = StyleSheet.create({
  total: { paddingVertical: 4 },
  sign: { width: 40, height: 40, borderRadius: 12, justifyContent: "center" },
});
