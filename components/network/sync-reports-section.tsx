/*
 * Reads the stored sync reports and shows them as a log: three counters, a card for each report
 * and a button that shares the whole as a page. The list is read once at the top and passed down,
 * so counters, cards and export work from the same reports. Nothing here writes to the store.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { EmptyNotice, LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { SYNC_REPORTS_KEY, type SyncReport } from "@/lib/app-state/sync-reports";
import { useBusy } from "@/lib/async/use-jobs";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";
import { countWithNews, getMergeDetails, logTime, parseSyncReports, syncLogPage } from "@/lib/network/sync-log";
import { sharePage } from "@/lib/sharing/share-page";
import { useStored } from "@/lib/store/use-stored";
import { showAlert } from "@/platform/alert";

/** What each sync with a spouse has brought to this phone. */
export function SyncReportsSection() {
  const { tx } = useTexts();
  const reports = useStored(SYNC_REPORTS_KEY, parseSyncReports);
  // No list yet means loading, an empty list means there are no reports. This check must come
  // first, as reading the length of a missing list would throw; an empty array is truthy and goes
  // on to the next check.
  if (!reports) return <LoadingNotice />;
  if (reports.length === 0) {
    return (
      <EmptyNotice
        glyph="sync-disabled"
        title={tx("Nog geen synchronisatierapporten.", "No sync reports yet.", "لا توجد تقارير مزامنة بعد.")}
        hint={tx(
          "Ze verschijnen hier automatisch na elke partnersynchronisatie.",
          "They will appear here automatically after each partner sync.",
          "ستظهر هنا تلقائيًا عند كل مزامنة مع الشريك.",
        )}
      />
    );
  }
  // Each card has its report's timestamp as key, so React needs the timestamps to differ. The
  // cards keep the order in which the reports were read.
  return (
    <>
      <SectionTitle
        title={tx("Netwerk Rapporten", "Network Reports", "تقارير الشبكة")}
        hint={tx(
          "Synchronisatielog met partner - wat ontvangen en wanneer",
          "Partner sync log - what was received and when",
          "سجل المزامنات مع الشريك - ما تم استلامه ومتى",
        )}
      />
      <ExportButton reports={reports} />
      <Counters reports={reports} />
      {reports.map((report) => (
        <ReportCard key={report.timestamp} report={report} />
      ))}
    </>
  );
}

function ExportButton({ reports }: { reports: SyncReport[] }) {
  const { tx, language } = useTexts();
  const { words } = useDateWords();
  const { busy, run } = useBusy();

  // Handed to run as a whole, so that the busy flag can cover the building and sharing of the
  // page. The await inside the try is needed: without it a rejection from sharePage would miss the
  // catch and no alert would appear.
  async function exportLog() {
    const title = tx("Netwerk Rapporten PDF exporteren", "Export Network Reports PDF", "تصدير تقارير الشبكة PDF");
    try {
      // The clock is read on the press, so the page gets the time of the export and not that of
      // the last render.
      await sharePage(syncLogPage(reports, language, words(Date.now(), {})), { title, savedTitle: "PDF" });
    } catch (error) {
      // Gives false for something thrown that isn't an Error, and "" for an Error without a
      // message. Both are falsy, so the alert then shows the fixed text.
      const reason = error instanceof Error && error.message;
      showAlert(tx("Error", "Error", "خطأ"), reason || "PDF export failed");
    }
  }
  return (
    <Button
      kind="secondary"
      glyph="picture-as-pdf"
      title={tx("PDF exporteren", "Export PDF", "تصدير PDF")}
      busy={busy}
      onPress={() => run(exportLog)}
    />
  );
}

function Counters({ reports }: { reports: SyncReport[] }) {
  const { tx } = useTexts();
  // The third counter is the remainder: 5 reports of which 2 have news read as 5, 2 and 3.
  const news = countWithNews(reports);
  return (
    <Row gap={8} align="stretch">
      <Counter count={reports.length} title={tx("Totaal syncs", "Total syncs", "عملية مزامنة")} />
      <Counter count={news} title={tx("Met nieuwe data", "With new data", "مع بيانات جديدة")} />
      <Counter count={reports.length - news} title={tx("Geen wijzigingen", "No changes", "بدون تغيير")} />
    </Row>
  );
}

function Counter({ count, title }: { count: number; title: string }) {
  const { dig } = useTexts();
  return (
    <Card accessible style={styles.counter}>
      <Text size="title" role="none" align="center">
        {dig(count)}
      </Text>
      <Hint align="center">{title}</Hint>
    </Card>
  );
}

function ReportCard({ report }: { report: SyncReport }) {
  const { tx, dig, language } = useTexts();
  const { timestamp, merged, total } = report;
  const time = dig(logTime(timestamp));
  // The negation matters: a total of NaN also ends up here as a sync without changes, while a test
  // for total <= 0 would let it through.
  if (!(total > 0)) {
    const title = tx("Synchronisatie zonder wijzigingen", "Sync without changes", "مزامنة بدون تغييرات");
    return (
      <Card stripe="primary" style={styles.report}>
        <ListRow glyph="cloud-done" title={title} hint={time} />
      </Card>
    );
  }
  // The icon is the key of each row below, so two details need different icons. With no details
  // the card still shows its title and time, but leaves out the total.
  const details = getMergeDetails(merged, language);
  return (
    <Card tone="success" stripe="success" style={styles.report}>
      <ListRow
        glyph="cloud-download"
        tint="success"
        title={tx("Nieuwe gegevens van partner", "New data from partner", "بيانات جديدة من الشريك")}
        hint={time}
      />
      {details.map(({ label, count, icon }) => (
        <ListRow
          key={icon}
          glyph={icon}
          tint="success"
          title={label}
          trailing={<StatusBadge tone="success" title={dig(count)} />}
        />
      ))}
      {details.length > 0 && (
        <View style={styles.total}>
          <Text strong tone="success">
            {tx(
              `Totaal: ${dig(total)} nieuw(e) item(s)`,
              `Total: ${dig(total)} new item(s)`,
              `إجمالي: ${dig(total)} عنصر جديد`,
            )}
          </Text>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  counter: { flex: 1, padding: 8, gap: 0 },
  report: { gap: 0, paddingVertical: 8 },
  total: { paddingVertical: 8 },
});
