import { Card } from "@/components/ui/card";
import { LabelledField } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import type { Child } from "@/lib/app-state/types";

type Props = {
  label: string;
  boy: string;
  girl: string;
  value: Child["gender"];
  onChange: (gender: Child["gender"]) => void;
};

export function GenderField({ label, boy, girl, value, onChange }: Props) {
  const options = [
    { gender: "jongen", title: boy, emoji: "👦", tone: "#3B82F6" },
    { gender: "meisje", title: girl, emoji: "👧", tone: "#EC4899" },
  ] as const;
  return (
    <LabelledField label={label}>
      <Row role="radiogroup" aria-label={label}>
        {options.map(({ gender, title, emoji, tone }) => (
          <Card
            key={gender}
            role="radio"
            aria-label={title}
            chosen={gender === value}
            tone={gender === value ? tone : undefined}
            onPress={() => onChange(gender)}
            style={{ flex: 1, gap: 4 }}
          >
            <Text align="center" style={{ fontSize: 28, lineHeight: 38 }} aria-hidden>
              {emoji}
            </Text>
            <Text strong align="center">
              {title}
            </Text>
          </Card>
        ))}
      </Row>
    </LabelledField>
  );
}
