/*
 * Lays out the whole settings screen: a fixed date header above a scrolling column of cards. Hooks
 * called here supply what several cards share, the own code and the planning, while the place
 * settings and the partner linking come from the caller. Cards without props find their own state.
 * The page itself doesn't ask whether anybody is signed in; parts that need an account, such as
 * the admin entry, leave themselves out.
 */
import { router } from "expo-router";
import { View } from "react-native";
import { DateTimeHeader } from "@/components/calendar/date-time-header";
import { OwnIdBlock } from "@/components/network/own-id-block";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { RowCard } from "@/components/ui/list-row";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { WidgetSettingsSection } from "@/components/widget-settings/widget-settings-section";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PartnerLinking } from "@/lib/network/use-link-partner";
import { useOwnCode } from "@/lib/network/use-own-code";
import { usePlanning } from "@/lib/notifier/use-planning";
import type { PlaceSettings } from "@/lib/place-settings/use-place-settings";
import { AboutCard } from "./about-card";
import { AccountActions } from "./account-actions";
import { AddressCard } from "./address-card";
import { AdviceSettingsCard } from "./advice-settings-card";
import { AppearanceCard } from "./appearance-card";
import { ChildrenCard } from "./children-card";
import { CommunicationCard } from "./communication-card";
import { Counters } from "./counters";
import { ConsoleEntry, SupervisorEntries } from "./entries";
import { LocationCard } from "./location-card";
import { PrayerSettingsCard } from "./prayer-settings-card";
import { ProfileCard } from "./profile-card";
import { SupportRows } from "./support-rows";
import { UpdateCard } from "./update-card";
import { usePrayerSection } from "./use-prayer-section";
import { AddWife, EndPartnerships } from "./wives";

/**
 * The page only passes onPick on to the prayer card. The caller has to put the matching list on
 * screen, since nothing here draws one.
 */
type Props = { places: PlaceSettings; linking: PartnerLinking; onPick: (picker: "country" | "method") => void };

export function SettingsPage({ places, linking, onPick }: Props) {
  const { t, tx } = useTexts();
  // Fetched once for two places, the block near the top and the profile card, so that both show
  // the same code.
  const { code } = useOwnCode();
  // The counters and the advice card get this same object, so the number at the top and the
  // settings further down rest on one planning.
  const planning = usePlanning();
  // The hook's result is split: the ref and the layout handler are attached here, because they
  // concern the scroll view and what stands above the prayer card, and the rest goes to that card
  // as its open state. The handler hears only of the View directly above the card, so anything new
  // that is placed before the prayer settings belongs inside that View.
  const { scroll, onLayoutAbove, ...section } = usePrayerSection();

  return (
    <ScreenContainer>
      <DateTimeHeader />
      <ScreenScroll ref={scroll}>
        <View onLayout={onLayoutAbove} style={{ gap: 16 }}>
          <PageTitle title={t("settings.title")} />
          <Counters planning={planning} places={places} />
          <OwnIdBlock code={code} />
          <AppearanceCard />
          <RowCard
            glyph="security"
            title={tx("Machtigingen", "Permissions", "الأذونات")}
            onPress={() => router.navigate("/permissions-setup")}
          />
        </View>
        <PrayerSettingsCard places={places} section={section} onPick={onPick} />
        <NotificationsRow />
        <SectionTitle title={tx("Steun & contact", "Support & contact", "الدعم والتواصل")} />
        <SupportRows />
        <LocationCard places={places} />
        <ProfileCard code={code} />
        <AddressCard />
        <AdviceSettingsCard planning={planning} />
        <ChildrenCard />
        <CommunicationCard />
        <AboutCard />
        <WidgetsCard />
        <UpdateCard />
        <ConsoleEntry />
        <SupervisorEntries />
        <AccountActions />
        <AddWife linking={linking} />
        <EndPartnerships />
      </ScreenScroll>
    </ScreenContainer>
  );
}

/**
 * Wraps the widget settings in a section like the others, so that they fold away under a title of
 * their own.
 */
function WidgetsCard() {
  const { tx } = useTexts();
  return (
    <ExpandableSection glyph="widgets" title={tx("Startscherm Widgets", "Home Screen Widgets", "ودجت الشاشة الرئيسية")}>
      <WidgetSettingsSection />
    </ExpandableSection>
  );
}

/**
 * The chosen flag is constant and makes this row stand out; it doesn't reflect a setting. The hint
 * only names the kinds of notifications, and changing them happens on the screen that the row
 * opens.
 */
function NotificationsRow() {
  const { tx } = useTexts();
  return (
    <RowCard
      chosen
      glyph="notifications-active"
      title={tx("Alle meldingen & herinneringen", "All Notifications & Reminders", "جميع الإشعارات والتذكيرات")}
      hint={tx(
        "Gebed • Adhkar • Geloof • Opvoeding • Stilte • Wekelijks",
        "Prayer • Adhkar • Faith • Parenting • Silence • Weekly",
        "صلاة • أذكار • إيمانية • تربوية • إسكات • أسبوعية",
      )}
      onPress={() => router.navigate("/notification-settings")}
    />
  );
}
