/*
 * Lets a parent choose which data of a child to share and then pass it on as a PDF, to people, or
 * as text. ShareChildScreen holds back until both the app state and the default fields are there,
 * then mounts ShareChild or NotFound. ShareChild keeps the chosen fields, gathers the child's
 * environment and issues, and feeds all of it to useSharing, whose result drives the three ways of
 * sharing. An empty choice of fields turns these ways off or dims them.
 */
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { ActivityIndicator } from "react-native";
import { ShareFieldPanel } from "@/components/children/share-field-panel";
import { SharePeople } from "@/components/children/share-people";
import { RowCard } from "@/components/ui/list-row";
import { EmptyNotice, LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { TextLink } from "@/components/ui/text-link";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { useAuth } from "@/lib/auth/auth-provider";
import { findEnvironment } from "@/lib/children/environment";
import { type ShareFieldKey, useDefaultShareFields } from "@/lib/children/share-fields";
import { useSharing } from "@/lib/children/use-sharing";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useReadableColors } from "@/lib/theme/theme-provider";

export default function ShareChildScreen() {
  const { childId } = useLocalSearchParams<{ childId: string }>();
  const { state, loading } = useAppState();
  // Unlike a plain lookup by route id alone, the result also decides what is shown: no match after
  // loading gives NotFound, and ShareChild can count on a real child.
  const child = findChild(state.children, childId);
  // Has no value at first, and the screen shows the loading notice until it does. ShareChild needs
  // the list at its first render, since its state is seeded from it.
  const defaults = useDefaultShareFields();
  return (
    <ScreenContainer>
      {loading || !defaults ? (
        <LoadingNotice />
      ) : child ? (
        <ShareChild key={childId} child={child} defaults={defaults} />
      ) : (
        <NotFound />
      )}
    </ScreenContainer>
  );
}

/**
 * goBackOr gets "/" as its fallback, so the link still leads somewhere when this screen was opened
 * directly and has no history behind it.
 */
function NotFound() {
  const { t, tx } = useTexts();
  return (
    <ScreenScroll centered>
      <EmptyNotice
        glyph="child-care"
        title={tx("Kind niet gevonden", "Child not found", "لم يُعثر على الطفل")}
        action={<TextLink title={t("auth.back")} onPress={() => goBackOr("/")} />}
      />
    </ScreenScroll>
  );
}

function ShareChild({ child, defaults }: { child: Child; defaults: ShareFieldKey[] }) {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const { state } = useAppState();
  const { primary } = useReadableColors();
  // useState reads defaults at the first render only; a later change of the defaults leaves the
  // choice made here alone. The key on ShareChild starts the choice afresh for another childId.
  const [fields, setFields] = useState(defaults);
  const environment = findEnvironment(state.environments, child.id);
  // The app state holds the issues of all children together, so they are narrowed here; otherwise
  // those of a sibling would go along with the shared data.
  const issues = state.issues.filter((issue) => issue.childId === child.id);
  // Called on each render with the current fields, so the handlers below are given the choice as
  // it stands on screen.
  const sharing = useSharing({ child, environment, issues, fields });
  // With no field chosen there is nothing to share: the PDF and text rows are disabled, and
  // SharePeople is told to dim.
  const isEmpty = fields.length === 0;
  // Covers the PDF job only. While it runs, its row shows a spinner and takes no second press, but
  // the text row stays usable.
  const isPrinting = sharing.isRunning("pdf");

  return (
    <>
      <ScreenHeader title={tx("Gegevens Delen", "Share Data", "مشاركة البيانات")} subtitle={child.name} />
      <ScreenScroll>
        <ShareFieldPanel fields={fields} onChange={setFields} />
        <SectionTitle title={tx("Hoe wilt u delen?", "How would you like to share?", "كيف تريد المشاركة؟")} />
        <RowCard
          glyph="picture-as-pdf"
          title={tx("Exporteer als PDF", "Export as PDF", "تصدير كـ PDF")}
          hint={tx(
            "Maak een PDF-document om te bewaren of af te drukken",
            "Create a PDF document to save or print",
            "إنشاء مستند PDF للحفظ أو الطباعة",
          )}
          trailing={isPrinting ? <ActivityIndicator color={primary} /> : undefined}
          disabled={isPrinting || isEmpty}
          onPress={sharing.handleShareAsPDF}
        />
        <SharePeople sharing={sharing} isSignedIn={isAuthenticated} dimmed={isEmpty} />
        <RowCard
          glyph="notes"
          title={tx("Deel als tekst", "Share as text", "مشاركة كنص")}
          hint={tx(
            "Via WhatsApp, e-mail of andere apps",
            "Via WhatsApp, email or other apps",
            "عبر واتساب أو البريد أو تطبيقات أخرى",
          )}
          disabled={isEmpty}
          onPress={sharing.handleShareAsText}
        />
      </ScreenScroll>
    </>
  );
}
