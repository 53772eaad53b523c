import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useTexts } from "@/lib/i18n/use-texts";

/** What a step asks, with a line that says why. */
export function StepTitle({ title, subtitle }: { title: string; subtitle?: string }) {
  return (
    <View style={{ gap: 4, marginTop: 8 }}>
      <Text size="title">{title}</Text>
      {subtitle && <Text tone="muted">{subtitle}</Text>}
    </View>
  );
}

/** The step's button, and the way back to the step before. */
export function StepActions({ onBack, children }: { onBack: () => void; children: ReactNode }) {
  const { tx } = useTexts();
  return (
    <View style={{ gap: 8 }}>
      {children}
      <TextLink title={tx("← Terug", "← Back", "→ رجوع")} tone="muted" onPress={onBack} />
    </View>
  );
}
