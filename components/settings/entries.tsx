import { type Href, router } from "expo-router";
import { Card } from "@/components/ui/card";
import type { GlyphName } from "@/components/ui/glyph";
import { ListRow } from "@/components/ui/list-row";
import { useTexts } from "@/lib/i18n/use-texts";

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
  <Card tone="primary" style={{ paddingVertical: 4 }}>
    <ListRow glyph={glyph} title={title} hint={hint} onPress={() => router.push(route)} />
  </Card>
);
