/*
 * Shows the reminders and activities of a family on two tabs. The screen fetches the list of
 * families, takes the first one and passes its id to the open tab; until there is a list, NoAnswer
 * stands in for both. The drafts of both forms live here, above the tabs.
 */
import { useState } from "react";
import { CommunityScreen } from "@/components/community/community-screen";
import { type Draft as ActivityDraft, FamilyActivities } from "@/components/community/family-activities";
import { FamilyReminders, type Draft as ReminderDraft } from "@/components/community/family-reminders";
import { Segments } from "@/components/ui/segments";
import { NoAnswer } from "@/components/ui/with-answer";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/**
 * The names double as the endings of text keys, such as family.reminders, so a new tab needs a
 * text as well as a block below.
 */
const TABS = ["reminders", "activities"] as const;

/** What a family plans together. Without a family there is nobody to plan with. */
export default function FamilyGroupScreen() {
  const { t } = useTexts();
  const [tab, setTab] = useState<(typeof TABS)[number]>("reminders");
  const families = trpc.family.list.useQuery(undefined, useLive());
  // Undefined while there is no answer and also when the list is empty. The markup tells the two
  // apart by testing families.data, so the tabs do open with an undefined familyId for someone
  // without a family.
  const familyId = families.data?.[0]?.id;
  // What was typed outlives a look at the other tab.
  const reminder = useState<ReminderDraft>({ isOpen: false, title: "", type: "prayer" });
  // The whole pair of value and setter is handed down as draft, because a tab is unmounted when
  // the other opens and would lose a state of its own.
  const activity = useState<ActivityDraft>({ isOpen: false, title: "", description: "", type: "outing" });
  return (
    <CommunityScreen title={`👪 ${t("family.title")}`}>
      <Segments
        label={t("family.title")}
        options={TABS}
        value={tab}
        onChange={setTab}
        title={(each) => t(`family.${each}`)}
      />
      {!families.data && <NoAnswer of={families} />}
      {families.data && tab === "reminders" && <FamilyReminders familyId={familyId} draft={reminder} />}
      {families.data && tab === "activities" && <FamilyActivities familyId={familyId} draft={activity} />}
    </CommunityScreen>
  );
}
