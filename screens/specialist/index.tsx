import { useState } from "react";
import { EnglishScreen } from "@/components/specialist/english-screen";
import { PortalFamilies, PortalOverview, PortalPlans } from "@/components/specialist/portal-tabs";
import { Button } from "@/components/ui/button";
import { ChipStrip } from "@/components/ui/chip-strip";
import { OneLanguage } from "@/components/ui/one-language";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";

const TABS = { overview: "Overview", families: "Families", plans: "Treatment Plans", notes: "Notes" };
type Tab = keyof typeof TABS;

/** A second desk for supervisors, about requests and plans. It speaks English. */
export default function SpecialistPortalScreen() {
  const { isAuthenticated } = useAuth();
  return isAuthenticated ? <Portal /> : <SignedOut />;
}

const SignedOut = () => (
  <OneLanguage speaks="en">
    <ScreenContainer>
      <ScreenScroll centered>
        <Text size="title" align="center">
          {"Educational Supervisor Portal"}
        </Text>
        <Text tone="muted" align="center">
          {"Log in to access the educational supervisor portal."}
        </Text>
      </ScreenScroll>
    </ScreenContainer>
  </OneLanguage>
);

function Portal() {
  const [tab, setTab] = useState<Tab>("overview");
  const utils = trpc.useUtils();
  return (
    <EnglishScreen
      title="Educational Supervisor Portal"
      onRefresh={() => utils.specialist.invalidate()}
      above={
        <ChipStrip
          label="Section"
          options={Object.keys(TABS) as Tab[]}
          value={tab}
          onChange={setTab}
          title={(each) => TABS[each]}
        />
      }
    >
      {tab === "overview" && <PortalOverview />}
      {tab === "families" && <PortalFamilies />}
      {tab === "plans" && <PortalPlans />}
      {tab === "notes" && (
        <>
          <Text size="heading">{"Notes & Feedback"}</Text>
          <Text tone="muted">{"Select a treatment plan to view or add notes."}</Text>
          <Button title="View All Plans" onPress={() => setTab("plans")} />
        </>
      )}
    </EnglishScreen>
  );
}
