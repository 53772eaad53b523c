/*
 * Switches between five management tabs under one fixed header. The chosen key lives in local
 * state, and the TABS table turns it into both a chip title and the component drawn below the
 * strip, so the tabs receive no props from here.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsTab } from "@/components/admin/management/analytics-tab";
import { ChildrenTab, FamiliesTab } from "@/components/admin/management/family-tabs";
import { SpecialistsTab, TeachersTab } from "@/components/admin/management/people-tabs";
import { ChipStrip } from "@/components/ui/chip-strip";
import { COLUMN } from "@/components/ui/column";
import { OneLanguage } from "@/components/ui/one-language";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";

/**
 * A new tab needs only an entry here, because the Tab type, the chips and the content all derive
 * from this table. Chips follow the order of the keys as written.
 */
const TABS = {
  families: { title: "👨‍👩‍👧‍👦 Gezinnen", Content: FamiliesTab },
  children: { title: "👶 Kinderen", Content: ChildrenTab },
  specialists: { title: "📖 Pedagogisch begeleiders", Content: SpecialistsTab },
  teachers: { title: "📚 Leraren", Content: TeachersTab },
  analytics: { title: "📊 Analyse", Content: AnalyticsTab },
};
type Tab = keyof typeof TABS;

/** Families and the people around them, with what may be done to each. It speaks Dutch. */
export default function AdminManagementScreen() {
  const [tab, setTab] = useState<Tab>("families");
  // The capital letter matters: JSX would read a lowercase name as a built-in element. Each tab is
  // a different component, so switching unmounts the old one and drops its local state.
  const { Content } = TABS[tab];
  return (
    <OneLanguage speaks="nl">
      <ScreenContainer>
        <ScreenHeader title="Beheer" subtitle="Families, kinderen, pedagogisch begeleiders en leraren beheren" />
        <View style={{ ...COLUMN, paddingHorizontal: 20, paddingBottom: 8 }}>
          <ChipStrip
            label="Beheer"
            options={Object.keys(TABS) as Tab[]}
            value={tab}
            onChange={setTab}
            title={(key) => TABS[key].title}
          />
        </View>
        <Content />
      </ScreenContainer>
    </OneLanguage>
  );
}
