import { useState } from "react";
import { View } from "react-native";
import { CaseloadTab } from "@/components/specialist/caseload-tab";
import { FamiliesTab } from "@/components/specialist/families-tab";
import { MessagesTab } from "@/components/specialist/messages-tab";
import { PlansTab } from "@/components/specialist/plans-tab";
import { ProfileTab } from "@/components/specialist/profile-tab";
import { ChipStrip } from "@/components/ui/chip-strip";
import { COLUMN } from "@/components/ui/column";
import type { GlyphName } from "@/components/ui/glyph";
import { RowCard } from "@/components/ui/list-row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { StatusBadge } from "@/components/ui/status-badge";
import { MINUTE_MS } from "@/constants/time";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { useHeartbeat } from "@/lib/specialist/use-heartbeat";
import { giveHaptic } from "@/platform/haptics";

const TABS = {
  caseload: { glyph: "dashboard", title: ["Overzicht", "Overview", "نظرة عامة"], Content: CaseloadTab },
  families: { glyph: "family-restroom", title: ["Gezinnen", "Families", "العائلات"], Content: FamiliesTab },
  plans: { glyph: "assignment", title: ["Plannen", "Plans", "الخطط"], Content: PlansTab },
  messages: { glyph: "chat", title: ["Berichten", "Messages", "الرسائل"], Content: MessagesTab },
  profile: { glyph: "person", title: ["Profiel", "Profile", "الملف"], Content: ProfileTab },
} satisfies Record<string, { glyph: GlyphName; title: Texts; Content: () => React.ReactNode }>;

type Tab = keyof typeof TABS;

/** Where an educational supervisor works: the families, plans and messages of the moment. */
export default function SpecialistDashboardScreen() {
  const { tx } = useTexts();
  const [tab, setTab] = useState<Tab>("families");
  useHeartbeat();
  useAnswersOfAllTabs();
  const { Content } = TABS[tab];

  function choose(chosen: Tab) {
    giveHaptic("light");
    setTab(chosen);
  }

  return (
    <ScreenContainer>
      <ScreenHeader
        title={tx("Educational Supervisor Dashboard", "Educational Supervisor Dashboard", "لوحة المشرف التربوي")}
      />
      <View style={{ ...COLUMN, paddingHorizontal: 20, paddingBottom: 8 }}>
        <ChipStrip
          label={tx("Onderdeel", "Section", "القسم")}
          options={Object.keys(TABS) as Tab[]}
          value={tab}
          onChange={choose}
          glyph={(each) => TABS[each].glyph}
          title={(each) => tx(...TABS[each].title)}
        />
      </View>
      <ScreenScroll key={tab}>
        {tab !== "messages" && <UnreadMessages onOpen={() => choose("messages")} />}
        <Content />
      </ScreenScroll>
    </ScreenContainer>
  );
}

/** That a parent has written: on a phone the tab with the messages lies beyond the edge. */
function UnreadMessages({ onOpen }: { onOpen: () => void }) {
  const { tx, dig } = useTexts();
  const { data } = trpc.specialist.stats.useQuery(undefined, useLive(MINUTE_MS));
  if (!data?.unreadMessages) return null;
  return (
    <RowCard
      tone="success"
      glyph="mark-email-unread"
      title={tx("Ongelezen berichten", "Unread messages", "رسائل غير مقروءة")}
      trailing={<StatusBadge tone="success" title={dig(data.unreadMessages)} />}
      onPress={onOpen}
    />
  );
}

/** Asked together at the opening, so that a tab doesn't say for a moment that there is nothing in it. */
function useAnswersOfAllTabs() {
  const live = useLive();
  trpc.specialist.getProfile.useQuery(undefined, live);
  trpc.specialist.familyAnalysis.useQuery(undefined, live);
  trpc.specialist.stats.useQuery(undefined, live);
  trpc.specialist.plans.useQuery(undefined, live);
}
