import type { ReactNode } from "react";
import { ActivityIndicator } from "react-native";
import { Card } from "@/components/ui/card";
import { Text } from "@/components/ui/text";
import { MINUTE_MS } from "@/constants/time";
import { useToday } from "@/lib/calendar/use-today";
import { cycleDataOf, type HaidDay } from "@/lib/haid/cycle-data";
import { classifyToday, cycleOutlook } from "@/lib/haid/outlook";
import { rulingsFor } from "@/lib/haid/rulings";
import { haidText } from "@/lib/haid/texts";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { ExpectedDates } from "./expected-dates";

type Props = {
  wifeId: number;
  /** Stands where she shares nothing. */
  emptyFallback?: ReactNode;
};

/** A wife's state today, for her husband to read. */
export function WifeCycleStatus({ wifeId, emptyFallback = null }: Props) {
  const { tx, language } = useTexts();
  const { primary } = useReadableColors();
  const today = useToday();
  const { data, isError, isPending } = trpc.cycle.getPartner.useQuery({ partnerId: wifeId }, { staleTime: MINUTE_MS });
  if (isError) return <Text>{tx("Kon niet laden", "Couldn't load", "تعذّر تحميل المعلومات")}</Text>;
  if (isPending) return <ActivityIndicator color={primary} />;
  if (!data?.enabled) return emptyFallback;

  const { days, settings } = cycleDataOf(data);
  const day = classifyToday(days, settings, today);
  const texts = haidText(language);
  const record = days.find(({ date }) => date === today);
  return (
    <Card style={{ gap: 6 }}>
      <Text strong>
        {`${tx("Haar toestand vandaag", "Her state today", "حالها اليوم")}: ${texts.status[day.status]}`}
      </Text>
      {record?.flow === "blood" && <BloodLine color={record.color} />}
      <Text>{texts.intercourse[rulingsFor(day).intercourse]}</Text>
      <ExpectedDates outlook={cycleOutlook(days, settings, today)} />
    </Card>
  );
}

function BloodLine({ color }: Pick<HaidDay, "color">) {
  const { tx } = useTexts();
  const kinds = {
    black: tx("Bloedtype: zwart/dik", "Blood type: black/thick", "نوع الدم: أسود ثخين"),
    red: tx("Bloedtype: rood/dun", "Blood type: red/thin", "نوع الدم: أحمر رقيق"),
  };
  return <Text>{color ? kinds[color] : tx("Bloedtype: bloed", "Blood type: blood", "نوع الدم: دم")}</Text>;
}
