import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { InfoRow } from "@/components/ui/info-row";
import { Text } from "@/components/ui/text";
import { calculateExactAge } from "@/lib/advice/exact-age";
import type { Child } from "@/lib/app-state/types";
import { useTexts } from "@/lib/i18n/use-texts";

/** Whom the advice is for, the oldest first. */
export function ChildrenBox({ list }: { list: Child[] }) {
  const { tx, dig, language } = useTexts();
  if (list.length === 0) return null;
  return (
    <Card style={{ gap: 4 }}>
      <Text strong>{tx("Uw kinderen", "Your children", "أطفالك")}</Text>
      <View>
        {oldestFirst(list).map(({ id, name, gender, birthDate }) => (
          <InfoRow
            key={id}
            glyph={gender === "meisje" ? "girl" : "boy"}
            label={name || tx("Kind", "Child", "طفل")}
            value={
              birthDate
                ? dig(calculateExactAge(birthDate, language))
                : tx("leeftijd onbekend", "age unknown", "العمر غير معروف")
            }
          />
        ))}
      </View>
    </Card>
  );
}

/** Those whose birth date can't be read come last, in their own order. */
const oldestFirst = (list: Child[]) => {
  const born = ({ birthDate }: Child) => Date.parse(birthDate) || Number.POSITIVE_INFINITY;
  return [...list].sort((one, other) => (born(one) === born(other) ? 0 : born(one) - born(other)));
};
