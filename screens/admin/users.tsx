/*
 * Lists the accounts with a text search, a role filter and a switch for incomplete profiles. The
 * users query loads the full list once, and filterUsers narrows it on the device, so changing a
 * filter sends no request. The result feeds both the header count and the rows. A press opens the
 * user screen with the id in the route, where the account is looked up again in the same query.
 */
import { router } from "expo-router";
import { useState } from "react";
import { ConsoleList } from "@/components/admin/console-list";
import { Count } from "@/components/admin/count";
import { UserRow } from "@/components/admin/user-row";
import { Chip } from "@/components/ui/chip";
import { ChipStrip } from "@/components/ui/chip-strip";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { SearchField } from "@/components/ui/search-field";
import { ROLE_KEYS, roleLook } from "@/lib/admin/roles";
import { filterUsers } from "@/lib/admin/users";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/** Every account of the service. */
export default function AdminUsersScreen() {
  const { tx } = useTexts();
  const users = trpc.admin.users.useQuery();
  const [search, setSearch] = useState("");
  // Typed as a plain string because the strip offers one choice beyond ROLE_KEYS: the empty first
  // option, titled "All". The title function must test for it before calling roleLook, which is
  // meant for real role keys.
  const [role, setRole] = useState("");
  // Starts off, so incomplete and complete profiles are both let through by this switch at first.
  // The chip's box glyph and its selected look both follow this one value.
  const [incompleteOnly, setIncompleteOnly] = useState(false);
  // Worked out anew on each render and never stored, so a refetched list is filtered by the
  // current choices without further steps. The three criteria go in together, and found stays
  // undefined until the users arrive, which keeps loading apart from an empty result.
  const found = users.data && filterUsers(users.data, { search, role, incompleteOnly });

  return (
    <ScreenContainer>
      <ScreenHeader
        title={tx("Gebruikers & rechten", "Users & permissions", "المستخدمون والصلاحيات")}
        action={<Count of={found} />}
      />
      <ConsoleList
        of={users}
        rows={found}
        keyOf={({ id }) => id}
        renderRow={(user) => <UserRow user={user} onPress={() => router.navigate(`/admin/user?id=${user.id}`)} />}
        hint={tx(
          "Gebruikers laden mislukt. Controleer of u bent ingelogd met het eigenaarsaccount (log één keer uit en weer in).",
          "Could not load users. Make sure you're signed in with the owner account (sign out and back in once).",
          "تعذّر تحميل المستخدمين. تأكد أنك مسجّل الدخول بحساب المالك (سجّل الخروج ثم الدخول مرة واحدة).",
        )}
        empty={tx("Geen gebruikers", "No users", "لا يوجد مستخدمون")}
        header={
          <>
            <SearchField
              value={search}
              onChangeText={setSearch}
              placeholder={tx("Zoek op naam of e-mail", "Search by name or email", "ابحث بالاسم أو البريد")}
              autoCapitalize="none"
            />
            <ChipStrip
              label={tx("Rechten", "Permissions", "الصلاحيات")}
              options={["", ...ROLE_KEYS]}
              value={role}
              onChange={setRole}
              title={(key) => (key ? tx(...roleLook(key).title) : tx("Alle", "All", "الكل"))}
            />
            <Row>
              <Chip
                title={tx("Alleen onvolledige profielen", "Incomplete profiles only", "الملفات غير المكتملة فقط")}
                glyph={incompleteOnly ? "check-box" : "check-box-outline-blank"}
                tint="error"
                solid
                selected={incompleteOnly}
                onPress={() => setIncompleteOnly(!incompleteOnly)}
              />
            </Row>
          </>
        }
      />
    </ScreenContainer>
  );
}
