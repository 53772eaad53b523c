/*
 * Draws three views of the supervisor's portal: an overview with numbers and waiting assignments,
 * the assigned families, and the treatment plans with a filter. Each view runs its own live
 * queries and passes the readings to NoAnswer when it has nothing to list. The overview and the
 * plans view read the same plans query, so they work from the same server data. Accepting an
 * assignment in the overview marks the related queries as stale, which brings the new family into
 * the families view without the views knowing each other.
 */
import { router } from "expo-router";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ChipStrip } from "@/components/ui/chip-strip";
import { ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { capitalized } from "@/lib/specialist/values";
import { TreatmentPlanCard } from "./plan-card";

/**
 * Serves for pending assignments and accepted families alike. The id belongs to the assignment and
 * the familyId to the family; they are separate numbers and go to different places.
 */
type Assignment = {
  id: number;
  familyId: number;
  family?: { name?: string };
  expertise?: string;
  assignmentNotes?: string;
  assignedAt?: string;
};

/**
 * An empty name counts as missing too, because of the `||`: without a name, familyId 7 reads
 * "Family #7".
 */
const nameOf = ({ family, familyId }: Assignment) => family?.name || `Family #${familyId}`;

/**
 * Each count is a key of the stats answer. `as const` keeps the keys literal, so the compiler
 * checks the lookup in the tile against that answer. The key also serves as React key, so it may
 * appear once.
 */
const TILES = [
  { count: "activePlans", label: "Active Plans", color: "#3B82F6" },
  { count: "totalFamilies", label: "Families", color: "#10B981" },
  { count: "pendingAssignments", label: "Pending", color: "#F59E0B" },
  { count: "totalNotes", label: "Notes Written", color: "#8B5CF6" },
] as const;

/**
 * Three queries run side by side, but the stats alone decide whether the dashboard appears. Once
 * they are there, pending assignments and plans fill in as they arrive, and the NoAnswer at the
 * bottom covers those two.
 */
export function PortalOverview() {
  const live = useLive();
  const stats = trpc.specialist.stats.useQuery(undefined, live);
  const assignments = trpc.specialist.pendingAssignments.useQuery(undefined, live);
  const recent = trpc.specialist.plans.useQuery(undefined, live);
  const pending = assignments.data ?? [];
  // The dashboard draws the first five of these in the order the server gave them, without
  // sorting. With eight plans, the last three are left to the plans view.
  const plans = recent.data ?? [];
  // True also while both lists are still loading, since missing data counts as empty here. That is
  // why the text for an idle dashboard goes through NoAnswer together with the two readings
  // instead of being drawn directly.
  const isIdle = pending.length === 0 && plans.length === 0;
  if (!stats.data) return <NoAnswer of={[stats, assignments, recent]} />;
  return (
    <>
      <Text size="heading">{"Dashboard"}</Text>
      <Row wrap align="stretch">
        {TILES.map(({ count, label, color }) => (
          <View key={count} style={styles.place}>
            <Card tone={color} accessible style={styles.tile}>
              <Text size="title" role="none">
                {String(stats.data?.[count] ?? 0)}
              </Text>
              <Hint>{label}</Hint>
            </Card>
          </View>
        ))}
      </Row>
      {pending.length > 0 && <Text size="heading">{`Pending Assignments (${pending.length})`}</Text>}
      {pending.map((assignment) => (
        <PendingAssignment key={assignment.id} assignment={assignment} />
      ))}
      {plans.length > 0 && <Text size="heading">{"Recent Treatment Plans"}</Text>}
      {plans.slice(0, 5).map((plan) => (
        <TreatmentPlanCard key={plan.id} plan={plan}>
          {plan.category && <Hint>{`Category: ${plan.category}`}</Hint>}
        </TreatmentPlanCard>
      ))}
      <NoAnswer
        of={[assignments, recent]}
        empty={
          isIdle && (
            <Text tone="muted">
              {"No active assignments yet. Families can invite you as an educational supervisor."}
            </Text>
          )
        }
      />
    </>
  );
}

/**
 * One assignment with its own mutation, so the busy state of one Accept button doesn't touch the
 * buttons of the other cards.
 */
function PendingAssignment({ assignment }: { assignment: Assignment }) {
  const utils = trpc.useUtils();
  const { specialist } = utils;
  const accept = trpc.specialist.acceptAssignment.useMutation({
    // The promise is returned on purpose: the mutation stays pending until the refetches that
    // these invalidations start have settled, so the button remains busy until the lists are up to
    // date. Accepting changes more than the pending list: a family and its children are added and
    // the counts shift. A new query that depends on assignments belongs in this list as well.
    onSuccess: () =>
      Promise.all([
        specialist.pendingAssignments.invalidate(),
        specialist.families.invalidate(),
        specialist.children.invalidate(),
        specialist.stats.invalidate(),
      ]),
  });
  const { id, expertise, assignmentNotes } = assignment;
  return (
    <Card tone="warning">
      <Text strong>{nameOf(assignment)}</Text>
      {expertise && <Text size="small">{`Expertise: ${expertise}`}</Text>}
      {assignmentNotes && <Text tone="muted">{assignmentNotes}</Text>}
      <Button title="Accept" busy={accept.isPending} onPress={() => accept.mutate({ assignmentId: id })} />
    </Card>
  );
}

/**
 * Lists the accepted assignments as rows that open the family's page. While there are none, the
 * reading decides through NoAnswer what stands here instead.
 */
export function PortalFamilies() {
  const { words } = useDateWords();
  const reading = trpc.specialist.families.useQuery(undefined, useLive());
  const families = reading.data ?? [];
  if (families.length === 0) {
    return <NoAnswer of={reading} empty={<Text tone="muted">{"No families assigned yet."}</Text>} />;
  }
  return (
    <>
      <Text size="heading">{"Assigned Families"}</Text>
      {families.map((assignment) => {
        // The card is keyed by the assignment's id, but the route takes familyId; swapping them
        // would open another family's page.
        const { id, familyId, expertise, assignedAt } = assignment;
        // Stays undefined without a date. The hint then filters out whatever is missing before
        // joining, so expertise alone gives one line, both give two, and neither gives an empty
        // string.
        const since = assignedAt && `Since: ${words(assignedAt, { dateStyle: "short" })}`;
        return (
          <Card key={id} style={styles.row}>
            <ListRow
              glyph="home"
              title={nameOf(assignment)}
              hint={[expertise, since].filter(Boolean).join("\n")}
              onPress={() => router.navigate({ pathname: "/specialist/family/[id]", params: { id: String(familyId) } })}
            />
          </Card>
        );
      })}
    </>
  );
}

/**
 * These values are chip options and status values at once: apart from "all", each is compared
 * literally with a plan's status, so its spelling must match the server's. The chips show them
 * through `capitalized`.
 */
const FILTERS = ["all", "active", "paused", "completed"] as const;

export function PortalPlans() {
  const { words } = useDateWords();
  const [filter, setFilter] = useState<(typeof FILTERS)[number]>("all");
  const reading = trpc.specialist.plans.useQuery(undefined, useLive());
  // Filtering happens here on the device, so changing the chip needs no new request. The list can
  // be empty because there are no plans or because none has the chosen status; the same text
  // serves for both. A plan with a status outside the chips still appears under "all".
  const plans = (reading.data ?? []).filter(({ status }) => filter === "all" || status === filter);
  return (
    <>
      <SectionTitle
        title="Treatment Plans"
        action={<Button title="+ New Plan" onPress={() => router.navigate("/specialist/create-plan")} />}
      />
      <ChipStrip label="Status" options={FILTERS} value={filter} onChange={setFilter} title={capitalized} />
      {plans.length === 0 && <NoAnswer of={reading} empty={<Text tone="muted">{"No treatment plans found."}</Text>} />}
      {plans.map((plan) => (
        <TreatmentPlanCard key={plan.id} plan={plan} showsPriority>
          {plan.category && <Hint>{`Category: ${plan.category}`}</Hint>}
          {plan.issueDescription && <Text numberOfLines={2}>{plan.issueDescription}</Text>}
          <Row wrap style={{ justifyContent: "space-between" }}>
            <Hint>{`Started: ${plan.startDate ?? ""}`}</Hint>
            <Hint>{`Updated: ${words(plan.updatedAt, { dateStyle: "short" })}`}</Hint>
          </Row>
        </TreatmentPlanCard>
      ))}
    </>
  );
}

/**
 * A basis of 40% lets two tiles fit on a line but not three, and growing fills what is left, so
 * four tiles make two rows of two.
 */
const styles = StyleSheet.create({
  place: { flexBasis: "40%", flexGrow: 1 },
  tile: { flex: 1, gap: 2 },
  row: { paddingVertical: 4 },
});
