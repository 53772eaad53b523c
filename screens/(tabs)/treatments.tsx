import { DateTimeHeader } from "@/components/calendar/date-time-header";
import { TabFrame } from "@/components/shell/tab-frame";
import { useI18n } from "@/lib/i18n/i18n-provider";

export default function TreatmentsScreen() {
  const { t } = useI18n();
  return <TabFrame title={t("treatments.title")} header={<DateTimeHeader />} />;
}
