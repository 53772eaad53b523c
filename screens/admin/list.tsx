/*
 * Lists one kind of record in the admin console, the kind coming from the route's `type`
 * parameter. That single value picks the query, the title, the glyph and the row hints. Records
 * flow from useEntities through searchEntities to both the header count and the list, so the two
 * agree while someone types. Rows react to a press only for "specialists", where they open the
 * detail screen.
 */
import { router, useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { ConsoleList } from "@/components/admin/console-list";
import { Count } from "@/components/admin/count";
import { Chip } from "@/components/ui/chip";
import { RowCard } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { SearchField } from "@/components/ui/search-field";
import { type Entity, entityHint, entityList, entityTitle, searchEntities, useEntities } from "@/lib/admin/entities";
import { useTexts } from "@/lib/i18n/use-texts";

/** All families, children, supervisors or teachers of the service. */
export default function AdminListScreen() {
  const { tx } = useTexts();
  // The default steps in when the route has no `type`. The generic is a compile-time promise only,
  // so an unexpected value passes on unchanged to useEntities and entityList.
  const { type = "families" } = useLocalSearchParams<{ type?: string }>();
  const [search, setSearch] = useState("");
  const { entities, of } = useEntities(type);
  // While entities has no value, found has none either, which keeps "not loaded yet" apart from a
  // search without matches.
  const found = entities && searchEntities(entities, search);
  const { title, glyph } = entityList(type);
  const isSpecialists = type === "specialists";

  // `||` instead of `??` lets an empty name fall through to the email. With neither, the parameter
  // becomes "", and the detail screen then shows its own general title.
  const openSpecialist = ({ id, name, email }: Entity) =>
    router.navigate({ pathname: "/admin/specialist", params: { id, name: name || email || "" } });

  return (
    <ScreenContainer>
      <ScreenHeader title={tx(...title)} action={<Count of={found} />} />
      <ConsoleList
        of={of}
        rows={found}
        keyOf={({ id }) => id}
        renderRow={(entity) => (
          <RowCard
            glyph={glyph}
            title={entityTitle(entity)}
            hint={entityHint(entity, type, tx)}
            onPress={isSpecialists ? () => openSpecialist(entity) : undefined}
          />
        )}
        hint={tx(
          "Laden mislukt. Controleer of u bent ingelogd met het eigenaarsaccount (log één keer uit en weer in).",
          "Could not load. Make sure you're signed in with the owner account (sign out and back in once).",
          "تعذّر التحميل. تأكد أنك مسجّل الدخول بحساب المالك (سجّل الخروج ثم الدخول مرة واحدة).",
        )}
        empty={tx("Geen gegevens", "No data", "لا توجد بيانات")}
        header={
          <>
            {/* Beside the title it would break that with large letters. */}
            {isSpecialists && <AddSpecialist />}
            <SearchField
              value={search}
              onChangeText={setSearch}
              placeholder={tx("Zoeken…", "Search…", "بحث…")}
              autoCapitalize="none"
            />
          </>
        }
      />
    </ScreenContainer>
  );
}

function AddSpecialist() {
  const { tx } = useTexts();
  return (
    <Row>
      <Chip
        glyph="person-add"
        title={tx("Toevoegen", "Add", "إضافة")}
        selected
        onPress={() => router.navigate("/admin/create-specialist")}
      />
    </Row>
  );
}
