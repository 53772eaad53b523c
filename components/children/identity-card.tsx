import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { InfoRow } from "@/components/ui/info-row";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import type { Child } from "@/lib/app-state/types";
import { childDisplayName } from "@/lib/children/child";
import { useCalendarAge } from "@/lib/children/use-age";
import { usePlainDate } from "@/lib/i18n/use-plain-date";
import { useTexts } from "@/lib/i18n/use-texts";
import { ChildPicture } from "./child-picture";

/** Who a child is, and how much of it is known. */
export function IdentityCard({ child, hasEnvironment }: { child: Child; hasEnvironment: boolean }) {
  const { t, tx, dig, language } = useTexts();
  const plain = usePlainDate();
  const { birthDate, gender, profileCompleted } = child;
  const { years, months } = useCalendarAge(birthDate);
  const completed = tx("Voltooid ✓", "Completed ✓", "مكتمل ✓");
  const genders = { jongen: tx("Jongen", "Boy", "ولد"), meisje: tx("Meisje", "Girl", "بنت") };
  const age = birthDate
    ? dig(tx(`${years} jaar ${months} maanden`, `${years} years ${months} months`, `${years} سنة ${months} شهر`))
    : t("settings.gps_unknown");

  return (
    <Card>
      <Row>
        <ChildPicture gender={gender} />
        <Words style={{ flex: 1 }}>
          <Text size="title">{childDisplayName(child.name, language)}</Text>
          <Text tone="muted">{`${gender ? genders[gender] : tx("Onbekend", "Unknown", "غير محدد")} — ${age}`}</Text>
        </Words>
      </Row>
      <View>
        <InfoRow
          label={tx("Geboortedatum", "Birth date", "تاريخ الميلاد")}
          value={birthDate ? plain(dig(birthDate)) : tx("Niet ingevuld", "Not filled", "لم يُدخل")}
        />
        <InfoRow
          label={tx("Profielstatus", "Profile status", "حالة الملف")}
          value={profileCompleted ? completed : tx("Onvolledig ⚠", "Incomplete ⚠", "غير مكتمل ⚠")}
          tone={profileCompleted ? "success" : "warning"}
        />
        <InfoRow
          label={tx("Omgevingsanalyse", "Environment analysis", "تحليل البيئة")}
          value={hasEnvironment ? completed : tx("Niet ingevuld", "Not filled", "لم يُكمل")}
          tone={hasEnvironment ? "success" : "warning"}
        />
      </View>
    </Card>
  );
}
