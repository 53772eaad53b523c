import type { ComponentProps } from "react";
import { TextField } from "@/components/ui/text-field";
import { useTexts } from "@/lib/i18n/use-texts";

export function EmailField(field: Omit<ComponentProps<typeof TextField>, "label">) {
  const { tx } = useTexts();
  return (
    <TextField
      label={tx("E-mailadres", "Email address", "البريد الإلكتروني")}
      placeholder={tx("naam@example.com", "name@example.com", "ism@example.com")}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      {...field}
    />
  );
}
