import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { InputBox, type InputProps } from "./input-box";
import { saidAloud } from "./said-aloud";
import { Tappable } from "./tappable";
import { Hint, Text } from "./text";

type Props = InputProps & {
  label: string;
  optional?: boolean;
  error?: string | null;
  hint?: string;
  /** Hides what is typed until the user asks to see it. */
  password?: boolean;
  lines?: number;
  /** Stands inside the field, at its end. */
  trailing?: ReactNode;
};

export function LabelledInput({ label, optional, error, hint, password = false, ...input }: Props) {
  const [shown, setShown] = useState(false);
  const secret: InputProps = password
    ? { secureTextEntry: !shown, autoCapitalize: "none", autoCorrect: false, autoComplete: "current-password" }
    : {};

  return (
    <LabelledField label={label} optional={optional} error={error} hint={hint}>
      <InputBox
        accessibilityLabel={label}
        accessibilityHint={error ?? hint}
        error={Boolean(error)}
        trailing={password && <ShowPassword shown={shown} onPress={() => setShown(!shown)} />}
        {...secret}
        {...input}
      />
    </LabelledField>
  );
}

type LabelledFieldProps = Pick<Props, "label" | "optional" | "error" | "hint"> & { children: ReactNode };

/** A label above a control, and below it what is wrong or what helps. */
export function LabelledField({ label, optional, error, hint, children }: LabelledFieldProps) {
  const { tx } = useTexts();
  return (
    <View style={{ gap: 6 }}>
      <Text size="small" strong>
        {label}
        {optional && <Hint>{` (${tx("optioneel", "optional", "اختياري")})`}</Hint>}
      </Text>
      {children}
      {error ? (
        <Text size="small" tone="error" role="alert" {...saidAloud}>
          {error}
        </Text>
      ) : (
        hint && <Hint>{hint}</Hint>
      )}
    </View>
  );
}

export function ShowPassword({ shown, onPress }: { shown: boolean; onPress: () => void }) {
  const { t, tx } = useTexts();
  return (
    <Tappable
      onPress={onPress}
      style={{ paddingHorizontal: 14 }}
      accessibilityLabel={
        shown
          ? tx("Wachtwoord verbergen", "Hide password", "إخفاء كلمة المرور")
          : tx("Wachtwoord tonen", "Show password", "إظهار كلمة المرور")
      }
    >
      <Text size="small" strong tone="primary">
        {shown ? t("auth.hide") : t("auth.show")}
      </Text>
    </Tappable>
  );
}
