import { router, useLocalSearchParams } from "expo-router";
import { View } from "react-native";
import { EnglishScreen } from "@/components/specialist/english-screen";
import { TreatmentPlanCard } from "@/components/specialist/plan-card";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { IconTile } from "@/components/ui/list-row";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { idOf } from "@/lib/specialist/values";

/** A family that is entrusted to the supervisor: its children, and the plans for them. */
export default function SpecialistFamilyDetailScreen() {
  const { isAuthenticated } = useAuth();
  const familyId = idOf(useLocalSearchParams<{ id?: string }>().id);
  const live = useLive();
  const children = trpc.specialist.children.useQuery(undefined, { ...live, enabled: isAuthenticated });
  const plans = trpc.specialist.familyPlans.useQuery(
    { familyId },
    { ...live, enabled: isAuthenticated && familyId > 0 },
  );
  // A page of no family asks for none.
  const theirPlans = familyId > 0 ? plans.data : [];
  const theirs = children.data?.filter((child) => child.familyId === familyId) ?? [];

  return (
    <EnglishScreen
      title="Family Details"
      onRefresh={() => Promise.all([children.refetch(), familyId > 0 && plans.refetch()])}
    >
      <NoAnswer of={[children, plans]} />
      <SectionTitle title={children.data ? `Children (${theirs.length})` : "Children"} />
      {children.data && theirs.length === 0 && <Text tone="muted">{"No children found."}</Text>}
      {theirs.map((child) => (
        <ChildCard key={child.id} child={child} />
      ))}
      <SectionTitle
        title={theirPlans ? `Treatment Plans (${theirPlans.length})` : "Treatment Plans"}
        action={<Button title="+ New Plan" onPress={() => router.navigate("/specialist/create-plan")} />}
      />
      {theirPlans?.length === 0 && <EmptyNotice glyph="description" title="No treatment plans yet for this family." />}
      {theirPlans?.map((plan) => (
        <TreatmentPlanCard key={plan.id} plan={plan}>
          {plan.category && <Hint>{`Category: ${plan.category} | Priority: ${plan.priority || "medium"}`}</Hint>}
          {plan.issueDescription && <Text numberOfLines={2}>{plan.issueDescription}</Text>}
        </TreatmentPlanCard>
      ))}
    </EnglishScreen>
  );
}

type Child = { name?: string; birthDate?: string; gender?: string };

const ChildCard = ({ child: { name = "", birthDate, gender } }: { child: Child }) => (
  <Card>
    <Row>
      <IconTile emoji={[...name][0] ?? "?"} />
      <View style={{ flex: 1 }}>
        <Text strong>{name}</Text>
        {birthDate && <Hint>{`Born: ${birthDate}`}</Hint>}
        {gender && <Hint>{`Gender: ${gender}`}</Hint>}
      </View>
    </Row>
  </Card>
);
