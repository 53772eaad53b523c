import { useState } from "react";
import { View } from "react-native";
import { Glyph } from "@/components/ui/glyph";
import { Message } from "@/components/ui/message";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { dateInWords } from "@/lib/calendar/date-in-words";
import { useTexts } from "@/lib/i18n/use-texts";
import { TODAY, type WeatherReport } from "@/lib/weather/forecast";
import { weatherLabel } from "@/lib/weather/kinds";
import { DayReflection } from "./day-reflection";
import { DayStrip } from "./day-strip";
import { useDegrees } from "./use-degrees";

export function Forecast({ report, keptSince }: { report: WeatherReport; keptSince?: Date }) {
  const [selected, setSelected] = useState(TODAY);
  const day = report.daily[selected] ?? report.daily[0];
  return (
    <ScreenScroll>
      {keptSince && <KeptNotice since={keptSince} />}
      <PresentWeather report={report} />
      <DayStrip days={report.daily} selected={selected} onSelect={setSelected} />
      {day && <DayReflection day={day} />}
    </ScreenScroll>
  );
}

function KeptNotice({ since }: { since: Date }) {
  const { tx, dig, language } = useTexts();
  const moment = dateInWords(since, language, dig, { weekday: "long", hour: "2-digit", minute: "2-digit" });
  return (
    <Message
      kind="info"
      text={tx(
        `Vernieuwen lukte niet. Dit is de verwachting van ${moment}.`,
        `Refreshing failed. This is the forecast of ${moment}.`,
        `تعذّر التحديث. هذه توقعات ${moment}.`,
      )}
    />
  );
}

function PresentWeather({ report }: { report: WeatherReport }) {
  const { language } = useTexts();
  const { degrees, range } = useDegrees();
  const { label, icon } = weatherLabel(report.code, language);
  return (
    <View style={{ alignItems: "center" }}>
      <Glyph name={icon} size={64} tone="primary" />
      <Text align="center" style={{ fontSize: 56, lineHeight: 68, fontWeight: "300" }}>
        {degrees(report.temp)}
      </Text>
      <Text tone="muted" align="center">
        {label} · {range(report.todayMax, report.todayMin)}
      </Text>
    </View>
  );
}
