/*
 * Shows the parent's own code and the children's codes, or the contacts of one category, as picked
 * in a strip of chips. The contacts and their form come from one useContacts call that serves all
 * the contact categories. Both code cards open the same QR dialog, which stands outside the
 * scrolled part and is told its subject on opening.
 */
import { useState } from "react";
import { ChildCodesCard } from "@/components/network/child-codes-card";
import { ContactsSection } from "@/components/network/contacts-section";
import { OwnCodeCard } from "@/components/network/own-code-card";
import { QrDialog, type QrSubject } from "@/components/network/qr-dialog";
import { ChipStrip } from "@/components/ui/chip-strip";
import type { GlyphName } from "@/components/ui/glyph";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useAppState } from "@/lib/app-state/app-provider";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { CONTACT_CATEGORIES } from "@/lib/network/contacts";
import { useContacts } from "@/lib/network/use-contacts";
import { useOwnCode } from "@/lib/network/use-own-code";

/**
 * The parent's own code comes first, before the categories of contacts. The type below is derived
 * from this list, so a category added to CONTACT_CATEGORIES appears in the strip too.
 */
const CATEGORIES = ["id", ...CONTACT_CATEGORIES] as const;
type Category = (typeof CATEGORIES)[number];

/**
 * Being a Record over Category, this fails to compile when a category has no glyph.
 */
const GLYPHS: Record<Category, GlyphName> = {
  id: "fingerprint",
  parents: "people",
  teachers: "menu-book",
  scholars: "menu-book",
  doctors: "nightlight-round",
};

export default function FamilyHubScreen() {
  const { t, tx } = useTexts();
  const { state } = useAppState();
  const own = useOwnCode();
  const contacts = useContacts();
  const qr = useDialog<QrSubject>();
  const [category, setCategory] = useState<Category>("id");

  // The form is shared by the categories, so it is closed on a change; left open, it would show up
  // under the next one.
  function choose(chosen: Category) {
    setCategory(chosen);
    contacts.form.setOpen(false);
  }
  return (
    <ScreenContainer>
      <ScreenScroll>
        <PageTitle title={t("network.title")} hint={t("network.subtitle")} />
        <ChipStrip
          label={t("network.title")}
          options={CATEGORIES}
          value={category}
          onChange={choose}
          title={(option) => t(option === "id" ? "network.my_id" : `network.${option}`)}
          glyph={(option) => GLYPHS[option]}
        />
        {category === "id" ? (
          <>
            <OwnCodeCard own={own} onShowQr={qr.open} />
            <ChildCodesCard family={state.children} onShowQr={qr.open} />
          </>
        ) : (
          <ContactsSection
            contacts={contacts}
            category={category}
            emptyGlyph={GLYPHS[category]}
            unnamed={tx("User", "User", "مستخدم")}
          />
        )}
      </ScreenScroll>
      <QrDialog dialog={qr} />
    </ScreenContainer>
  );
}
