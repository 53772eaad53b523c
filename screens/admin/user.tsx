/*
 * Shows one account with its facts, its roles and a delete button. There is no query for a single
 * user: the screen takes the full users list and picks out the id from the route. Until a user is
 * found, NoAnswer stands in and gets the query along with the "not found" text. Role changes and
 * deletion each run through a hook of their own in a child component.
 */
import { useLocalSearchParams } from "expo-router";
import { UserFacts } from "@/components/admin/user-facts";
import { Button } from "@/components/ui/button";
import { Chip } from "@/components/ui/chip";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import type { AdminUser } from "@/lib/admin/records";
import { effectiveRoles, ROLE_KEYS, ROLES } from "@/lib/admin/roles";
import { useRoleChange, useUserDeletion } from "@/lib/admin/use-user-changes";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/** One account: what is known of it, what it may do, and the way to remove it. */
export default function AdminUserDetailScreen() {
  const { tx } = useTexts();
  const { id } = useLocalSearchParams<{ id?: string }>();
  const users = trpc.admin.users.useQuery();
  // The route gives a string while user.id is compared as a number, and `===` would never match
  // the two unconverted. A missing or non-numeric id becomes NaN, which equals nothing, so find
  // gives undefined.
  const user = users.data?.find((each) => each.id === Number(id));
  // Built on each render but drawn only if NoAnswer chooses it; the query is passed beside it so
  // that loading and failure can be told from a user who isn't in the list.
  const notFound = (
    <Text tone="muted" align="center" style={{ padding: 32 }}>
      {tx("Gebruiker niet gevonden", "User not found", "لم يُعثر على المستخدم")}
    </Text>
  );

  return (
    <ScreenContainer>
      <ScreenHeader title={tx("Gebruikersgegevens", "User details", "تفاصيل المستخدم")} />
      {user ? (
        <ScreenScroll>
          <UserFacts user={user} />
          <Roles user={user} />
          <DeleteButton user={user} />
        </ScreenScroll>
      ) : (
        <NoAnswer of={users} empty={notFound} />
      )}
    </ScreenContainer>
  );
}

/**
 * Mounted only once the user exists, so useRoleChange can take user.id without a check. Calling
 * that hook in the screen itself would mean calling it before the list has loaded.
 */
function Roles({ user }: { user: AdminUser }) {
  const { tx } = useTexts();
  const { busy, changeRole } = useRoleChange(user.id);
  // The chips follow the result of effectiveRoles and not a field of the user read directly, so
  // the way roles are worked out stays in one place.
  const held = effectiveRoles(user);
  return (
    <>
      <SectionTitle
        title={tx("Rechten", "Permissions", "الصلاحيات")}
        hint={tx(
          "Een gebruiker kan meerdere rechten hebben (tik om toe te voegen of te verwijderen)",
          "A user can hold more than one permission (tap to add or remove)",
          "يمكن للمستخدم أن يحمل أكثر من صلاحية (اضغط لإضافة/إزالة)",
        )}
      />
      <Row wrap gap={8}>
        {ROLE_KEYS.map((key) => {
          // The second argument of changeRole is the state wanted after the tap: a held role sends
          // false to remove it, any other sends true to add it. busy locks all chips while a
          // change is running.
          const isHeld = held.includes(key);
          return (
            <Chip
              key={key}
              title={tx(...ROLES[key].title)}
              glyph={isHeld ? "check" : "add"}
              tint={ROLES[key].color}
              solid
              selected={isHeld}
              disabled={busy}
              onPress={() => changeRole(key, !isHeld)}
            />
          );
        })}
      </Row>
    </>
  );
}

/**
 * The press passes the whole user to askAndDelete and deletes nothing itself; deleting keeps the
 * button busy in the meantime.
 */
function DeleteButton({ user }: { user: AdminUser }) {
  const { tx } = useTexts();
  const { deleting, askAndDelete } = useUserDeletion();
  return (
    <Button
      kind="danger"
      glyph="delete"
      title={tx("Gebruiker verwijderen", "Delete user", "حذف المستخدم")}
      busy={deleting}
      onPress={() => askAndDelete(user)}
    />
  );
}
