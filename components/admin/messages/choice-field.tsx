import type { ReactNode } from "react";
import { View } from "react-native";
import { Hint, Text } from "@/components/ui/text";

type Props = { label: string; hint?: string; children: ReactNode };

/** What can be chosen, under its name. What no choice means stands above, so that it is read first. */
export const ChoiceField = ({ label, hint, children }: Props) => (
  <View style={{ gap: 8 }}>
    <View style={{ gap: 2 }}>
      <Text strong role="heading" aria-level={2}>
        {label}
      </Text>
      {hint && <Hint>{hint}</Hint>}
    </View>
    {children}
  </View>
);
