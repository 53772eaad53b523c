/*
 * Draws tappable rows that lead to screens for people with a special task: one to the admin panel
 * and two for educational supervisors. The supervisor rows are drawn without a condition, while
 * the admin row waits for a role read from the session store. All of them go through one small
 * helper that navigates to the given route.
 */
import { type Href, router } from "expo-router";
import { useEffect, useState } from "react";
import type { GlyphName } from "@/components/ui/glyph";
import { RowCard } from "@/components/ui/list-row";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { getSessionRole } from "@/lib/session/session-store";

const CONSOLE_ROLES = ["admin", "super_admin", "moderator"];

/** For the people who run the service. Their rights are the server's to enforce. */
export function ConsoleEntry() {
  const { tx } = useTexts();
  const { user } = useAuth();
  // Holds the id of the user for whom a fitting role was found, not a mere yes or no. When another
  // user signs in, the old id no longer matches and the row disappears at once, before the new
  // role has been read.
  const [holder, setHolder] = useState<number>();
  const userId = user?.id;

  // The settings stay open while somebody else signs in.
  useEffect(() => {
    getSessionRole().then((role) => setHolder(role && CONSOLE_ROLES.includes(role) ? userId : undefined));
  }, [userId]);

  // Signed out, userId and holder can both be undefined and so equal; the first test keeps the row
  // hidden then.
  if (userId === undefined || holder !== userId) return null;
  return (
    <Entry
      glyph="admin-panel-settings"
      title={tx("Beheerpaneel", "Admin Panel", "لوحة الإدارة")}
      hint={tx(
        "Gebruikers, rechten, rapporten",
        "Users, permissions, reports",
        "المستخدمون، الصلاحيات، التقارير والأرقام",
      )}
      route="/admin/panel"
    />
  );
}

/** The ways into the screens of those who guide families. */
export function SupervisorEntries() {
  const { tx } = useTexts();
  return (
    <>
      <Entry
        glyph="vpn-key"
        title={tx("Registreer als Pedagogisch begeleider", "Register as Educational Supervisor", "التسجيل كمشرف تربوي")}
        hint={tx(
          "Voer uitnodigingscode in om te registreren",
          "Enter invitation code to register",
          "أدخل رمز الدعوة للتسجيل",
        )}
        route="/specialist/register"
      />
      <Entry
        glyph="menu-book"
        title={tx("Pedagogisch-begeleidersdashboard", "Educational Supervisor Dashboard", "لوحة المشرف التربوي")}
        hint={tx(
          "Beheer je profiel en bekijk toegewezen gezinnen",
          "Manage your profile and view assigned families",
          "إدارة ملفك ومشاهدة العائلات المعينة",
        )}
        route="/specialist/dashboard"
      />
    </>
  );
}

type EntryProps = { glyph: GlyphName; title: string; hint: string; route: Href };

const Entry = ({ glyph, title, hint, route }: EntryProps) => (
  <RowCard tone="primary" glyph={glyph} title={title} hint={hint} onPress={() => router.navigate(route)} />
);
