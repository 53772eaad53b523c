/*
 * Lets a family propose activities and vote on them. The draft of the form lives with the caller
 * and comes in as a state pair, while the activities come from a server query. A proposal and a
 * vote both end by invalidating that query, so the list is fetched anew rather than changed by
 * hand. Both go through useSingleCall, whose busy flag drives the buttons.
 */
import type { Dispatch, SetStateAction } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { InputBox } from "@/components/ui/input-box";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { WithAnswer } from "@/components/ui/with-answer";
import { ACTIVITY_TYPES } from "@/data/community";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";
import { KindChips } from "./kind-chips";

/**
 * The caller makes the first draft and keeps it, so what was typed doesn't depend on this
 * component staying mounted.
 */
export type Draft = { isOpen: boolean; title: string; description: string; type: keyof typeof ACTIVITY_TYPES };
type Props = { familyId?: number; draft: [Draft, Dispatch<SetStateAction<Draft>>] };

/**
 * A missing familyId becomes 0, which stands for "no family": the query stays off and the button
 * that opens the form is disabled.
 */
export function FamilyActivities({ familyId = 0, draft: [form, setForm] }: Props) {
  const { t } = useTexts();
  const utils = trpc.useUtils();
  // The order matters: enabled comes after the spread, so nothing in useLive's options can switch
  // the query on without a family.
  const activities = trpc.familyActivities.activities.useQuery({ familyId }, { ...useLive(), enabled: familyId > 0 });
  const proposal = trpc.familyActivities.proposeActivity.useMutation({
    onSuccess: () => {
      showAlert("✓", t("family.activity_proposed"));
      // Works on the draft as it is when the answer arrives, not as it was when the proposal left.
      // The chosen type stays for the next proposal; the texts are emptied and the form closes.
      setForm((now) => ({ ...now, isOpen: false, title: "", description: "" }));
      // Without an input this marks the activities of every familyId as stale.
      utils.familyActivities.activities.invalidate();
    },
  });

  const propose = useSingleCall(proposal);

  // The title is required, the description isn't. " Picnic " is sent as "Picnic"; a title of
  // spaces is trimmed to "", which brings the alert and sends nothing. A description of spaces
  // becomes undefined, so the field is left out instead of being sent empty.
  function save() {
    const title = form.title.trim();
    const description = form.description.trim() || undefined;
    if (title) propose.send({ familyId, title, description, activityType: form.type });
    else showAlert("✗", t("family.enter_title"));
  }

  return (
    <>
      <Button
        kind="secondary"
        title={`+ ${t("family.propose_activity")}`}
        disabled={familyId === 0}
        onPress={() => setForm({ ...form, isOpen: !form.isOpen })}
      />
      {form.isOpen && (
        <Card>
          <InputBox
            placeholder={t("family.activity_title")}
            value={form.title}
            onChangeText={(title) => setForm({ ...form, title })}
          />
          <InputBox
            placeholder={t("family.activity_desc")}
            value={form.description}
            onChangeText={(description) => setForm({ ...form, description })}
            lines={3}
          />
          <KindChips kinds={ACTIVITY_TYPES} chosen={form.type} onChange={(type) => setForm({ ...form, type })} />
          <Button title={t("family.propose_activity")} busy={propose.busy} onPress={save} />
        </Card>
      )}
      <WithAnswer of={activities} empty={<EmptyNotice glyph="track-changes" title={t("family.no_activities")} />}>
        {(known) => known.map((activity) => <ActivityCard key={activity.id} activity={activity} />)}
      </WithAnswer>
    </>
  );
}

/**
 * activityType is a plain string here, since the server may know kinds that ACTIVITY_TYPES
 * doesn't; such an activity gets the icon of an outing.
 */
type Activity = { id: number; title: string; description?: string; activityType: string };

function ActivityCard({ activity: { id, title, description, activityType } }: { activity: Activity }) {
  const { t } = useTexts();
  const utils = trpc.useUtils();
  // Every card has a mutation of its own, so a vote under way disables the two buttons of this
  // card and not those of its neighbours.
  const voting = trpc.familyActivities.vote.useMutation({
    onSuccess: () => utils.familyActivities.activities.invalidate(),
  });
  const vote = useSingleCall(voting);
  // Neither button shows which vote was given before; the card just sends the answer.
  const say = (answer: "yes" | "no") => vote.send({ activityId: id, vote: answer });
  return (
    <Card>
      <Row align="flex-start">
        <Text size="heading" role="none">
          {(ACTIVITY_TYPES[activityType as keyof typeof ACTIVITY_TYPES] ?? ACTIVITY_TYPES.outing).icon}
        </Text>
        <View style={{ flex: 1 }}>
          <Text strong>{title}</Text>
          {description && <Text tone="muted">{description}</Text>}
        </View>
      </Row>
      <Row gap={8} align="stretch">
        <Button
          kind="success"
          title={`👍 ${t("family.vote_yes")}`}
          disabled={vote.busy}
          onPress={() => say("yes")}
          style={{ flex: 1 }}
        />
        <Button
          kind="danger"
          title={`👎 ${t("family.vote_no")}`}
          disabled={vote.busy}
          onPress={() => say("no")}
          style={{ flex: 1 }}
        />
      </Row>
    </Card>
  );
}
