import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { EnglishScreen } from "@/components/specialist/english-screen";
import { PlanNotes } from "@/components/specialist/plan-notes";
import { Card } from "@/components/ui/card";
import { CheckRow } from "@/components/ui/check-row";
import { ChipStrip } from "@/components/ui/chip-strip";
import { OneLanguage } from "@/components/ui/one-language";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { StatusBadge } from "@/components/ui/status-badge";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { type PlanGoal, usePlanGoals } from "@/lib/specialist/use-plan-goals";
import { getPriorityColor, getStatusColor, idOf, STATUSES } from "@/lib/specialist/values";

/** A plan to work on: its status, its goals, and notes for the supervisor or for the parents. */
export default function TreatmentPlanDetailScreen() {
  const { isAuthenticated } = useAuth();
  const planId = idOf(useLocalSearchParams<{ id?: string }>().id);
  const asked = { ...useLive(), enabled: isAuthenticated && planId > 0 };
  const plan = trpc.specialist.getPlan.useQuery({ planId }, asked);
  const notes = trpc.specialist.planNotes.useQuery({ treatmentPlanId: planId, includePrivate: true }, asked);

  if (!plan.data) {
    return (
      <OneLanguage speaks="en">
        <ScreenContainer className="items-center justify-center">
          <NoAnswer of={[plan, notes]} empty={<Text align="center">{"Treatment plan not found."}</Text>} />
        </ScreenContainer>
      </OneLanguage>
    );
  }
  return (
    <EnglishScreen
      title={plan.data.title ?? "Treatment plan"}
      onRefresh={() => Promise.all([plan.refetch(), notes.refetch()])}
    >
      <PlanCard plan={plan.data} reload={plan.refetch} />
      <Goals plan={plan.data} reload={plan.refetch} />
      {notes.data ? <PlanNotes planId={planId} notes={notes.data} /> : <NoAnswer of={notes} />}
    </EnglishScreen>
  );
}

type Plan = {
  id: number;
  title?: string;
  status?: string;
  priority?: string;
  category?: string;
  startDate?: string;
  targetEndDate?: string;
  issueDescription?: string;
  planContent?: string;
  goals?: PlanGoal[] | string;
};
type PlanProps = { plan: Plan; reload: () => Promise<{ data?: Plan | null }> };

function PlanCard({ plan, reload }: PlanProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const { mutate } = trpc.specialist.updatePlan.useMutation({
    onSuccess: async () => {
      await reload();
      setIsChoosing(false);
    },
  });
  const {
    id,
    title,
    status = "unknown",
    priority,
    category,
    startDate,
    targetEndDate,
    issueDescription,
    planContent,
  } = plan;
  const facts = [
    ["Priority:", priority],
    ["Category:", category],
    ["Start:", startDate],
    ["Target:", targetEndDate],
  ] as const;
  return (
    // The choices scroll sideways up to its edge.
    <Card style={{ overflow: "hidden" }}>
      <Row align="flex-start">
        <Text size="title" style={{ flex: 1 }}>
          {title}
        </Text>
        <Tappable
          accessibilityLabel={`Status: ${status}`}
          aria-expanded={isChoosing}
          onPress={() => setIsChoosing(!isChoosing)}
        >
          <StatusBadge tone={getStatusColor(status)} title={isChoosing ? `${status} ▼` : status} />
        </Tappable>
      </Row>
      {isChoosing && (
        <ChipStrip
          label="Status"
          options={STATUSES}
          value={STATUSES.find((each) => each === status) ?? null}
          onChange={(chosen) => mutate({ planId: id, status: chosen })}
          title={(each) => each}
          tint={getStatusColor}
        />
      )}
      <Row wrap>
        {facts.map(
          ([name, value]) =>
            value && (
              <Row key={name} gap={4}>
                <Hint>{name}</Hint>
                {name === "Priority:" ? (
                  <StatusBadge tone={getPriorityColor(value)} title={value} />
                ) : (
                  <Text size="small">{value}</Text>
                )}
              </Row>
            ),
        )}
      </Row>
      {issueDescription && <Passage title="Issue Description" text={issueDescription} />}
      {planContent && <Passage title="Treatment Plan" text={planContent} />}
    </Card>
  );
}

const Passage = ({ title, text }: { title: string; text: string }) => (
  <View style={{ gap: 4 }}>
    <Text strong>{title}</Text>
    <Text>{text}</Text>
  </View>
);

function Goals({ plan, reload }: PlanProps) {
  const { goals, toggle } = usePlanGoals(plan, reload);
  if (goals.length === 0) return null;
  const done = goals.filter(({ completed }) => completed).length;
  return (
    <Card>
      <Text size="heading">{`Goals (${done}/${goals.length})`}</Text>
      {goals.map(({ text, completed }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two goals may have the same words
        <CheckRow key={place} strike title={text} checked={completed} onChange={() => toggle(place)} />
      ))}
    </Card>
  );
}
