import type { ReactNode } from "react";
import { View } from "react-native";
import { useColors } from "@/lib/theme/theme-provider";
import { Row } from "./row";
import { Text } from "./text";

type Props = { title: string; hint?: string; capitals?: boolean; action?: ReactNode };

/** Names a section of a screen; `action` stands at the far end. */
export function SectionTitle({ title, hint, capitals = false, action }: Props) {
  const colors = useColors();
  return (
    <Row wrap>
      <View style={{ width: 4, alignSelf: "stretch", borderRadius: 2, backgroundColor: colors.warning }} />
      {/* With large letters the action goes below, before it breaks a name in two. */}
      <View style={{ flex: 1, minWidth: "45%", gap: 2 }}>
        <Text size="heading" role="heading" aria-level={2} style={capitals && { textTransform: "uppercase" }}>
          {title}
        </Text>
        {hint && (
          <Text size="small" tone="muted">
            {hint}
          </Text>
        )}
      </View>
      {action}
    </Row>
  );
}
