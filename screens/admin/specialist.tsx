/*
 * Shows one specialist and lets an administrator assign or unassign families by tapping them. The
 * specialists query tells which families are assigned, the families query supplies the rows, and
 * both must answer before there is a list. The assigned set then drives the subtitle, the ordering
 * and the state of the rows. A tap goes to toggle from useAssigning; the screen keeps no
 * assignment state of its own, so what it shows follows the query data.
 */
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { ConsoleList } from "@/components/admin/console-list";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { SearchField } from "@/components/ui/search-field";
import { Hint, Text } from "@/components/ui/text";
import { assignedFamilies, orderFamilies, useAssigning } from "@/lib/admin/assignments";
import type { AdminFamily } from "@/lib/admin/records";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useReadableColors } from "@/lib/theme/theme-provider";

/** A supervisor, and which families are entrusted to them. */
export default function SpecialistDetailScreen() {
  const { tx } = useTexts();
  // Route parameters arrive as strings, so the id is converted with Number wherever it is used; a
  // missing id becomes NaN. The name serves the heading alone and plays no part in finding the
  // specialist.
  const { id, name } = useLocalSearchParams<{ id?: string; name?: string }>();
  const [search, setSearch] = useState("");
  const families = trpc.admin.families.useQuery();
  const specialists = trpc.admin.specialists.useQuery();
  // busy disables all rows at once, not just the tapped one, so no second change can be started
  // from the list while one is running.
  const { busy, toggle } = useAssigning(Number(id));
  // Undefined until the specialists arrive, and after that a set even when no family is assigned.
  // A set of size 0 is still truthy, so the subtitle then reads "0 families assigned" instead of
  // staying away.
  const assigned = specialists.data && assignedFamilies(specialists.data, Number(id));

  return (
    <ScreenContainer>
      <ScreenHeader
        title={name || tx("Pedagogisch begeleider", "Educational specialist", "مشرف تربوي")}
        subtitle={
          assigned &&
          tx(
            `${assigned.size} gezinnen toegewezen`,
            `${assigned.size} families assigned`,
            `${assigned.size} عائلة مُسندة`,
          )
        }
      />
      <ConsoleList
        of={[families, specialists]}
        rows={assigned && families.data && orderFamilies(families.data, search, assigned)}
        keyOf={(family) => family.id}
        renderRow={(family) => (
          <FamilyChoice
            family={family}
            isAssigned={assigned?.has(family.id) ?? false}
            disabled={busy}
            onPress={() => toggle(family.id, assigned?.has(family.id) ?? false)}
          />
        )}
        hint={tx(
          "Laden mislukt. Controleer of u bent ingelogd met het eigenaarsaccount.",
          "Could not load. Make sure you're signed in with the owner account.",
          "تعذّر التحميل. تأكد أنك مسجّل الدخول بحساب المالك.",
        )}
        empty={tx("Geen gezinnen", "No families", "لا توجد عائلات")}
        header={
          <>
            <Hint>
              {tx(
                "Tik op een gezin om het aan deze begeleider toe te wijzen of de toewijzing op te heffen:",
                "Tap a family to assign it to this specialist, or to unassign it:",
                "اضغط على عائلة لإسنادها أو إلغاء إسنادها لهذا المشرف التربوي:",
              )}
            </Hint>
            <SearchField
              value={search}
              onChangeText={setSearch}
              placeholder={tx("Gezin zoeken…", "Search families…", "بحث عن عائلة…")}
            />
          </>
        }
      />
    </ScreenContainer>
  );
}

/**
 * Whether the family is assigned comes in from outside, and a press only reports back. The row
 * therefore never shows a state that the screen's data doesn't have.
 */
type ChoiceProps = { family: AdminFamily; isAssigned: boolean; disabled: boolean; onPress: () => void };

/**
 * A row with the checkbox role, because several families can be chosen at once. The filled or
 * empty circle repeats the state visually, so it doesn't depend on the colour alone. toggle
 * receives the state from before the tap: pressing an unassigned family passes false.
 */
function FamilyChoice({ family, isAssigned, disabled, onPress }: ChoiceProps) {
  const { tx } = useTexts();
  const { accent, muted } = useReadableColors();
  // The defaults fill in for undefined counts, so a family without them reads "0 members · 0
  // children". An empty name is shown as a dash.
  const { name, memberCount: members = 0, childCount: children = 0 } = family;
  return (
    <Card role="checkbox" chosen={isAssigned} disabled={disabled} onPress={onPress} style={{ paddingVertical: 12 }}>
      <Row>
        <Glyph
          name={isAssigned ? "check-circle" : "radio-button-unchecked"}
          color={isAssigned ? accent : muted}
          size={26}
        />
        <View style={{ flex: 1, gap: 2 }}>
          <Text strong>{name || "—"}</Text>
          <Hint>
            {tx(
              `${members} leden · ${children} kinderen`,
              `${members} members · ${children} children`,
              `${members} أفراد · ${children} أطفال`,
            )}
          </Hint>
        </View>
      </Row>
    </Card>
  );
}
