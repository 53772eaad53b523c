/*
 * Shows a list of treatment plans, read with a live query, under a heading with their number.
 * PlansTab decides between the list and a notice, then hands each plan to a PlanCard, which draws
 * what the plan carries and leaves out the fields that are missing. A plan's status picks one
 * colour, and that colour drives both the dot and the ink of the status line.
 */
import { View } from "react-native";
import { Card, useInk } from "@/components/ui/card";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { useColors } from "@/lib/theme/theme-provider";

/** Colours of this list alone: the other screens have others. */
const STATUS_COLORS: Record<string, `#${string}`> = { active: "#2E7D32", completed: "#4CAF50", paused: "#FF8F00" };

export function PlansTab() {
  const { tx, dig } = useTexts();
  const reading = trpc.specialist.plans.useQuery(undefined, useLive());
  const plans = reading.data ?? [];
  // No answer yet, a failed read and a truly empty list all come here, because missing data was
  // turned into an empty array. NoAnswer gets the reading itself to tell them apart.
  if (plans.length === 0) {
    const empty = (
      <EmptyNotice
        glyph="assignment"
        title={tx(
          "Nog geen behandelplannen aangemaakt.",
          "No treatment plans created yet.",
          "لم يتم إنشاء خطط علاج بعد.",
        )}
      />
    );
    return <NoAnswer of={reading} empty={empty} />;
  }
  const count = dig(plans.length);
  return (
    <>
      <Text size="heading">
        {tx(`${count} behandelplan(nen)`, `${count} treatment plan(s)`, `${count} خطة(خطط) علاج`)}
      </Text>
      {plans.map((plan) => (
        <PlanCard key={plan.id} plan={plan} />
      ))}
    </>
  );
}

type Plan = { title?: string; issueDescription?: string; status?: string; priority?: string };

/**
 * A missing status becomes an empty string, which finds no colour and keeps the status line from
 * being drawn.
 */
function PlanCard({ plan: { title, issueDescription, status = "", priority } }: { plan: Plan }) {
  const { t, tx } = useTexts();
  const muted = useColors().muted as `#${string}`;
  // "paused" gives #FF8F00; a status that the table doesn't know, such as "draft", falls back to
  // the muted colour of the theme.
  const tint = STATUS_COLORS[status] ?? muted;
  const ink = useInk(tint);
  return (
    <Card>
      <Row gap={8}>
        <View style={{ width: 10, height: 10, borderRadius: 5, backgroundColor: tint }} />
        <Text strong style={{ flex: 1 }}>
          {title}
        </Text>
      </Row>
      {issueDescription && (
        <Text tone="muted" numberOfLines={2}>
          {issueDescription}
        </Text>
      )}
      <Row wrap>
        {status && <Text size="small" style={{ color: ink }}>{`${t("settings.profile_status")}: ${status}`}</Text>}
        {priority && <Text size="small">{`${tx("Prioriteit", "Priority", "الأولوية")}: ${priority}`}</Text>}
      </Row>
    </Card>
  );
}
