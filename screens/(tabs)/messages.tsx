/*
 * Shows the family's network in sections: the own codes, the family, three kinds of contacts and
 * the sync reports. Chips choose all of these but the reports, which have a button in the header.
 * Picking someone in the family section sets person, and a chat then replaces the whole page until
 * its back button clears it. The header also starts a sync with the partner and leads to the
 * settings.
 */
import { router } from "expo-router";
import { useState } from "react";
import { ChildCodesCard } from "@/components/network/child-codes-card";
import { ContactsSection } from "@/components/network/contacts-section";
import { DirectChat } from "@/components/network/direct-chat";
import { FamilySection } from "@/components/network/family-section";
import { OwnCodeCard } from "@/components/network/own-code-card";
import { QrDialog, type QrSubject } from "@/components/network/qr-dialog";
import { SyncReportsSection } from "@/components/network/sync-reports-section";
import { ChipStrip } from "@/components/ui/chip-strip";
import type { GlyphName } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { oldestFirst } from "@/lib/children/order";
import { showToast } from "@/lib/dialogs/toast";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { type ChatPerson, useDrafts } from "@/lib/network/direct-chat";
import { usePartnerSync } from "@/lib/network/partner-sync";
import { useContacts } from "@/lib/network/use-contacts";
import { useLinkPartner } from "@/lib/network/use-link-partner";
import { useOwnCode } from "@/lib/network/use-own-code";
import { useColors } from "@/lib/theme/theme-provider";
import { giveHaptic } from "@/platform/haptics";

const CATEGORIES = ["id", "parents", "teachers", "scholars", "doctors"] as const;
type Category = (typeof CATEGORIES)[number];

export default function MessagesScreen() {
  const { t, tx } = useTexts();
  const { state } = useAppState();
  const own = useOwnCode();
  const contacts = useContacts();
  const linking = useLinkPartner();
  // Asked for here and not in DirectChat, which unmounts whenever the chat is left, while this
  // screen stays.
  const draftFor = useDrafts();
  const qr = useDialog<QrSubject>();
  // Reports are a section but not a Category, as they have no chip; the union keeps them out of
  // the titles and glyphs.
  const [section, setSection] = useState<Category | "reports">("parents");
  const [person, setPerson] = useState<ChatPerson | null>(null);

  // Used by the chips and the reports button alike. The contact form is one for all sections, so
  // it is closed here; otherwise a form opened under teachers would still be open under doctors.
  function choose(chosen: Category | "reports") {
    setSection(chosen);
    contacts.form.setOpen(false);
  }

  // This return must stay below all the hooks, which React needs to be called in the same order at
  // each render. The section is kept meanwhile, so leaving the chat leads back to the family. The
  // chat is keyed by the person's id, so another person starts with a fresh one.
  if (person) {
    return (
      <ScreenContainer>
        <DirectChat key={person.id} person={person} draft={draftFor(person.id)} onBack={() => setPerson(null)} />
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer>
      <Header showsReports={section === "reports"} onReports={() => choose("reports")} />
      <ScreenScroll>
        <Text tone="muted">{t("network.subtitle")}</Text>
        <Categories chosen={section} onChoose={choose} />
        {section === "id" && (
          <>
            <OwnCodeCard own={own} onShowQr={qr.open} canSend canSignIn />
            {state.children.length > 0 && <ChildCodesCard family={oldestFirst(state.children)} onShowQr={qr.open} />}
          </>
        )}
        {section === "parents" && <FamilySection linking={linking} onChat={setPerson} />}
        {section === "reports" && <SyncReportsSection />}
        {(section === "teachers" || section === "scholars" || section === "doctors") && (
          <ContactsSection contacts={contacts} category={section} unnamed={tx("Gebruiker", "User", "مستخدم")} />
        )}
      </ScreenScroll>
      <QrDialog dialog={qr} />
    </ScreenContainer>
  );
}

function Header({ showsReports, onReports }: { showsReports: boolean; onReports: () => void }) {
  const { t, tx } = useTexts();
  const { primary } = useColors();
  const syncWithPartner = usePartnerSync();

  // The outcome decides how it is told, and its text is shown in each case. "merged" gives a
  // haptic and a success toast, "unchanged" the same haptic but an info toast, and any other state
  // just the info toast.
  async function handleSync() {
    const { state, text } = await syncWithPartner();
    if (state === "merged" || state === "unchanged") giveHaptic("success");
    showToast(text, state === "merged" ? "success" : "info");
  }
  // The reports button doubles as a mark of where one is: pressed, it is filled with the primary
  // color and its glyph changes tone to stand out on it.
  const buttons = (
    <Row gap={0}>
      <IconButton
        label={tx("Rapporten", "Reports", "التقارير")}
        glyph="assessment"
        tone={showsReports ? "onPrimary" : "primary"}
        aria-pressed={showsReports}
        onPress={onReports}
        style={{ borderRadius: 24, ...(showsReports && { backgroundColor: primary }) }}
      />
      <IconButton label={tx("Synchroniseren", "Sync", "مزامنة")} glyph="sync" tone="primary" onPress={handleSync} />
      <IconButton
        label={t("settings.title")}
        glyph="settings"
        tone="primary"
        onPress={() => router.navigate("/network")}
      />
    </Row>
  );
  return <ScreenHeader back={false} title={t("network.title")} action={buttons} />;
}

const GLYPHS: Record<Category, GlyphName> = {
  id: "fingerprint",
  parents: "family-restroom",
  teachers: "menu-book",
  scholars: "menu-book",
  doctors: "nightlight-round",
};

/**
 * Draws the chips for the five categories. While the reports are shown the value is null, so none
 * of the chips is marked as chosen.
 */
function Categories({ chosen, onChoose }: { chosen: Category | "reports"; onChoose: (category: Category) => void }) {
  const { t, tx } = useTexts();
  // Built at each render, since the texts depend on the language. The parents' section is titled
  // as the family here, with a text of its own.
  const titles: Record<Category, string> = {
    id: t("network.my_id"),
    parents: tx("Mijn gezin", "My Family", "أسرتي"),
    teachers: t("network.teachers"),
    scholars: t("network.scholars"),
    doctors: t("network.doctors"),
  };
  return (
    <ChipStrip
      label={t("network.title")}
      options={CATEGORIES}
      value={chosen === "reports" ? null : chosen}
      onChange={onChoose}
      title={(category) => titles[category]}
      glyph={(category) => GLYPHS[category]}
    />
  );
}
