/*
 * Draws one plan as a pressable card with its title, a status badge and, on request, a priority
 * badge. Pressing it goes to the plan's own page, and whatever the caller nests appears below the
 * title row.
 */
import { router } from "expo-router";
import type { ReactNode } from "react";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Text } from "@/components/ui/text";
import { getPriorityColor, getStatusColor } from "@/lib/specialist/values";

export type ListedPlan = {
  id: number;
  title?: string;
  status?: string;
  priority?: string;
  /**
   * The card doesn't draw this field or the three after it.
   */
  category?: string;
  issueDescription?: string;
  startDate?: string;
  updatedAt?: string;
};

type Props = { plan: ListedPlan; showsPriority?: boolean; children?: ReactNode };

/** A treatment plan in a list, which opens it. */
export function TreatmentPlanCard({
  plan: { id, title = "Treatment plan", status = "", priority },
  showsPriority,
  children,
}: Props) {
  // The priority badge needs both the flag and a non-empty priority. The id becomes a string
  // because it travels as a route parameter.
  return (
    <Card
      accessibilityLabel={title}
      onPress={() => router.navigate({ pathname: "/specialist/plan/[id]", params: { id: String(id) } })}
    >
      <Row wrap gap={8}>
        <Text strong style={{ flexGrow: 1, flexShrink: 1 }}>
          {title}
        </Text>
        <Row gap={8}>
          {showsPriority && priority && <StatusBadge tone={getPriorityColor(priority)} title={priority} />}
          <StatusBadge tone={getStatusColor(status)} title={status} />
        </Row>
      </Row>
      {children}
    </Card>
  );
}
