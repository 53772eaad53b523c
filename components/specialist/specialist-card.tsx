/*
 * Presents one supervisor from a listing: name, place, distance, roles, fields of expertise and a
 * short text, with buttons to write or call. The card fetches nothing and keeps no state; the
 * parent supplies the listing and decides what the buttons do. Missing details are either replaced
 * by a general text or left out together with their row.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { formatPlace } from "@/lib/location/places";
import { getFunctionRoleLabel } from "@/lib/specialist/function-roles";
import type { SpecialistListing } from "@/lib/specialist/use-specialists";
import { listOf } from "@/lib/specialist/values";

/**
 * Without onCall the call button isn't drawn, so the parent leaves it out when calling isn't
 * possible.
 */
type Props = { listing: SpecialistListing; onWrite: () => void; onCall?: () => void };

export function SpecialistCard({ listing, onWrite, onCall }: Props) {
  const { tx, dig, language } = useTexts();
  // The heading takes displayName, then the user's name, then the general title, and skips empty
  // strings on the way. Distance is tested against undefined, so 0 still counts as known: 0.4
  // reads "< 1 km" and 3.6 reads "~4 km".
  const { displayName, user, city, country, distance, verified, functionRoles = [], bio } = listing;
  // At most three fields, the first ones in stored order, to keep the card short. An empty list
  // drops the whole row.
  const expertise = listOf<string>(listing.expertise).slice(0, 3);
  // When this comes back empty, the card says that the location is unknown.
  const place = formatPlace({ city, country }, language);
  return (
    <Card>
      <Row>
        <IconTile glyph="person" size={48} />
        <View style={{ flex: 1 }}>
          <Row gap={6}>
            <Text size="heading" style={{ flexShrink: 1 }}>
              {displayName || user?.name || tx("Pedagogisch begeleider", "Educational Supervisor", "مشرف تربوي")}
            </Text>
            {verified && (
              <Glyph name="verified" size={20} tone="success" label={tx("Geverifieerd", "Verified", "موثّق")} />
            )}
          </Row>
          <Hint>{place || tx("Locatie onbekend", "Location unknown", "الموقع غير معروف")}</Hint>
          {distance !== undefined && (
            <Hint>{distance < 1 ? `< ${dig(1)} km` : `~${dig(Math.round(distance))} km`}</Hint>
          )}
        </View>
      </Row>
      {functionRoles.length > 0 && (
        <Row wrap gap={6}>
          {functionRoles.map((role) => (
            <StatusBadge key={role} tone="#2563EB" title={getFunctionRoleLabel(role, language)} />
          ))}
        </Row>
      )}
      {expertise.length > 0 && (
        <Row wrap gap={6}>
          {expertise.map((field) => (
            <StatusBadge key={field} tone="success" title={field} />
          ))}
        </Row>
      )}
      {bio && <Text numberOfLines={2}>{bio}</Text>}
      <Row gap={8} align="stretch">
        <Button glyph="chat" title={tx("Bericht", "Message", "رسالة")} onPress={onWrite} style={styles.button} />
        {onCall && (
          <Button
            kind="secondary"
            glyph="call"
            title={tx("Bellen", "Call", "اتصال")}
            onPress={onCall}
            style={styles.button}
          />
        )}
      </Row>
    </Card>
  );
}

/**
 * Both buttons grow equally, so two share the width in halves and a single one fills it.
 */
const styles = StyleSheet.create({ button: { flex: 1 } });
