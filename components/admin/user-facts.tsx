import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { InfoRow } from "@/components/ui/info-row";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { localDate } from "@/lib/admin/dates";
import type { AdminUser } from "@/lib/admin/records";
import { effectiveRoles, roleLook } from "@/lib/admin/roles";
import { profileField } from "@/lib/admin/users";
import { useTexts } from "@/lib/i18n/use-texts";
import { positionLink } from "@/lib/mosques/links";
import { openLink } from "@/platform/links";

/** All that the service tells of an account. */
export function UserFacts({ user }: { user: AdminUser }) {
  const { tx, language } = useTexts();
  const comma = tx(", ", ", ", "، ");
  const { id, name, email, publicId, loginMethod, provider, createdAt, lastSignedIn, lastLoginAt, pushToken } = user;
  const { city, lat, lng, profileComplete, missingProfileFields = [] } = user;
  const position = lat && lng ? { lat, lng } : undefined;
  const roles = effectiveRoles(user).map((key) => tx(...roleLook(key).title));
  const missing = missingProfileFields.map((key) => tx(...profileField(key)));

  return (
    <Card style={{ gap: 2 }}>
      <Text size="title">{name || "—"}</Text>
      <InfoRow
        label={tx("Uniek nummer (Veltari)", "Unique ID (Veltari)", "الرقم المميّز (فيلتاري)")}
        value={publicId || tx("Nog niet aangemaakt", "Not created yet", "لم يُنشأ بعد")}
      />
      <InfoRow label={tx("Intern nummer", "Internal ID", "الرقم الداخلي")} value={String(id)} />
      <InfoRow label={tx("E-mail", "Email", "البريد")} value={email} />
      <InfoRow label={tx("Rechten", "Permissions", "الصلاحيات")} value={roles.join(comma)} />
      <InfoRow label={tx("Inlogmethode", "Login method", "طريقة الدخول")} value={loginMethod || provider} />
      <InfoRow
        label={tx("Geregistreerd op", "Registered on", "تاريخ التسجيل")}
        value={localDate(createdAt, language)}
      />
      <InfoRow
        label={tx("Laatst ingelogd", "Last login", "آخر دخول")}
        value={localDate(lastSignedIn || lastLoginAt, language)}
      />
      <InfoRow
        label={tx("Meldingen", "Notifications", "الإشعارات")}
        value={pushToken ? tx("Ingeschakeld", "Enabled", "مُفعّلة") : tx("Uitgeschakeld", "Disabled", "غير مُفعّلة")}
      />
      <InfoRow
        label={tx("Locatie", "Location", "الموقع")}
        value={city || (position ? `${position.lat}${comma}${position.lng}` : tx("Onbekend", "Unknown", "غير معروف"))}
      />
      {position && (
        <Row>
          <Chip
            glyph="place"
            title={tx("Locatie openen in Kaarten", "Open location in Maps", "فتح موقع المستخدم في الخرائط")}
            onPress={() => void openLink(positionLink(position.lat, position.lng)).catch(() => {})}
          />
        </Row>
      )}
      <InfoRow
        label={tx("Profiel compleet", "Profile complete", "اكتمال الملف الشخصي")}
        value={
          profileComplete === undefined
            ? undefined
            : profileComplete
              ? tx("Compleet", "Complete", "مكتمل")
              : tx("Onvolledig", "Incomplete", "غير مكتمل")
        }
      />
      {profileComplete === false && missing.length > 0 && (
        <Text size="small" tone="error">
          {tx("Ontbrekende velden: ", "Missing fields: ", "الحقول الناقصة: ")}
          {missing.join(comma)}
        </Text>
      )}
    </Card>
  );
}
