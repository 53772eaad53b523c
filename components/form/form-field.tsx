import type { ReactNode } from "react";
import { Card } from "@/components/ui/card";
import { Text } from "@/components/ui/text";
import { useColors } from "@/lib/theme/theme-provider";

type Props = { id?: string; label: string; required?: boolean; error?: boolean; children: ReactNode };

/** Frames one question of a questionnaire. */
export function FormField({ id, label, required = true, error = false, children }: Props) {
  const colors = useColors();
  return (
    <Card accessibilityLabel={id} style={error && { borderWidth: 2, borderColor: colors.error }}>
      <Text strong tone={error ? "error" : "text"}>
        {label}
        {required && <Text tone="error">{"\u00A0*"}</Text>}
      </Text>
      {children}
    </Card>
  );
}
