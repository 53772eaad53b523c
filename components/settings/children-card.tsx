/*
 * Lists the children in the app state, with their number above, and lets the user open or remove
 * each one. A line gets its child from the card but takes removeChild from the app state itself,
 * so after a removal the shared list changes and the card redraws without that line.
 */
import { router } from "expo-router";
import { View } from "react-native";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { childDisplayName } from "@/lib/children/child";
import { childRoutes } from "@/lib/children/routes";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";

export function ChildrenCard() {
  const { t } = useTexts();
  // These are the family's children from the app state, not React's children prop.
  const { children } = useAppState().state;
  return (
    <ExpandableSection glyph="child-care" title={t("settings.children_title")}>
      <Text strong tone="muted">{`${t("settings.children_title")} (${children.length})`}</Text>
      {children.map((child) => (
        <ChildLine key={child.id} child={child} />
      ))}
    </ExpandableSection>
  );
}

function ChildLine({ child: { id, name, gender, birthDate } }: { child: Child }) {
  const { t, tx, language } = useTexts();
  const { words } = useDateWords();
  const { removeChild } = useAppState();
  const confirm = useConfirm();
  const shownName = childDisplayName(name, language, { anyCase: true });
  // Without a birth date this stays empty and the line below falls back to the text for an unknown
  // date. The gender has a fallback of the same kind.
  const born = birthDate && words(birthDate, { day: "numeric", month: "numeric", year: "numeric" });

  // Waits for the answer in the dialog before anything is removed. The question quotes the name as
  // it was entered, not the form made for display.
  async function remove() {
    const isSure = await confirm({
      title: tx("Kind verwijderen", "Remove Child", "إلغاء طفل"),
      message: tx(
        `Weet u zeker dat u "${name}" wilt verwijderen?`,
        `Are you sure you want to remove "${name}"?`,
        `هل أنت متأكد من إلغاء "${name}"؟`,
      ),
      action: tx("Verwijderen", "Remove", "حذف"),
      destructive: true,
    });
    // The id decides which child goes, so two children with the same name can't be confused.
    if (isSure) await removeChild(id);
  }

  // The text asks for a width of 140 and grows into what is left. When that and the links don't
  // fit on one line, the links wrap below as one group. Since each child has links with the same
  // titles, the accessibility labels add the name to tell them apart.
  return (
    <Row gap={4} wrap>
      <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 140, gap: 2 }}>
        <Text strong>{shownName}</Text>
        <Hint>
          {gender || t("settings.gender_unknown")} — {born || t("settings.no_birthdate")}
        </Hint>
      </View>
      {/* Both stand beside the child, or both below. */}
      <Row>
        <TextLink
          accessibilityLabel={`${t("settings.edit_btn")}: ${shownName}`}
          title={t("settings.edit_btn")}
          onPress={() => router.navigate(childRoutes.detail(id))}
        />
        <TextLink
          role="button"
          tone="error"
          accessibilityLabel={`${t("settings.delete")}: ${shownName}`}
          title={t("settings.delete")}
          onPress={remove}
        />
      </Row>
    </Row>
  );
}
