/*
 * A labelled input set up for an address: email keyboard, no capitals, no corrections. The
 * caller's props are spread last and so win over these settings.
 */
import type { ComponentProps } from "react";
import { LabelledInput } from "@/components/ui/labelled-field";
import { useTexts } from "@/lib/i18n/use-texts";

export function EmailField(field: Omit<ComponentProps<typeof LabelledInput>, "label">) {
  const { t, tx } = useTexts();
  return (
    <LabelledInput
      label={t("auth.email")}
      placeholder={tx("naam@example.com", "name@example.com", "ism@example.com")}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      {...field}
    />
  );
}
