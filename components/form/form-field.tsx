import { createContext, type ReactNode } from "react";
import { Card } from "@/components/ui/card";
import { Text } from "@/components/ui/text";
import { useColors } from "@/lib/theme/theme-provider";

type Props = { id?: string; label: string; required?: boolean; error?: boolean; children: ReactNode };

/** The question around a field to type in: a screen reader says it on the field. */
export const QuestionContext = createContext<string | undefined>(undefined);

/** Frames one question of a questionnaire. The `id` names the frame for tools; a screen reader passes over it. */
export function FormField({ id, label, required = true, error = false, children }: Props) {
  const colors = useColors();
  return (
    <Card
      accessibilityLabel={id}
      importantForAccessibility="no"
      style={error && { borderWidth: 2, borderColor: colors.error }}
    >
      <Text strong tone={error ? "error" : "text"}>
        {label}
        {required && <Text tone="error">{"\u00A0*"}</Text>}
      </Text>
      <QuestionContext value={label}>{children}</QuestionContext>
    </Card>
  );
}
