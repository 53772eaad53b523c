/*
 * Shows the direction of the Kaaba for one place. The bearing is worked out from the place's
 * coordinates and feeds the dial, the degrees and the compass point alike, while the phone's
 * heading goes to the turning dial alone. Whether a compass is available decides three things
 * together: which dial is drawn, whether a note explains the missing sensor, and which instruction
 * stands at the bottom. A low-accuracy message sends the reader to the calibrate button at the
 * top.
 */
import { StyleSheet, View } from "react-native";
import { LocateButton } from "@/components/prayer/locate-button";
import { Button } from "@/components/ui/button";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Hint, Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";
import { useTexts } from "@/lib/i18n/use-texts";
import { formatPlace } from "@/lib/location/places";
import type { PrayerLocation } from "@/lib/prayer/place";
import { calculateQiblaAngle, formatBearing, getCardinalDirection } from "@/lib/qibla/bearing";
import { useHeading } from "@/lib/qibla/use-heading";
import { showAlert } from "@/platform/alert";
import { GOLD, KAABA, StillDial, TurningDial } from "./compass-dial";

/** The way to the Kaaba from a place, on a dial that turns with the phone. */
export function QiblaCompass({ place }: { place: PrayerLocation }) {
  const { tx, dig, language } = useTexts();
  const { heading, available, inaccurate } = useHeading();
  // Depends on the place and not on the heading, so the degrees and the compass point stay the
  // same while the phone turns.
  const bearing = calculateQiblaAngle(place.lat, place.lng);
  const degrees = dig(formatBearing(bearing));
  const point = getCardinalDirection(bearing, language);
  // useTileStyle is a hook, so it is called here on every render and never inside a condition.
  const button = [styles.button, useTileStyle(BUTTON_WIDTH)];
  // Spread into whichever dial is drawn, so both show the same bearing and carry the same label.
  const dial = { bearing, label: `${degrees} ${point}` };

  return (
    <ScreenScroll contentContainerStyle={{ alignItems: "center" }}>
      <Row align="stretch" wrap style={{ alignSelf: "stretch" }}>
        <LocateButton title={tx("Locatie vernieuwen", "Update Location", "تحديث الموقع")} style={button} />
        <Calibrate />
      </Row>
      <Text strong align="center">
        {formatPlace(place, language)}
      </Text>
      {inaccurate && (
        <Message
          text={tx(
            "Kompasnauwkeurigheid laag — tik op 'Kompas kalibreren'",
            "Compass accuracy is low — tap 'Calibrate Compass'",
            "دقّة البوصلة منخفضة — اضغط «معايرة البوصلة» وحرّك هاتفك على شكل ٨",
          )}
        />
      )}
      {available ? <TurningDial heading={heading} {...dial} /> : <StillDial {...dial} />}
      {!available && <NoCompassNote />}
      <View>
        <Text align="center" tone="warning" style={styles.degrees}>
          {degrees}
        </Text>
        <Text size="heading" align="center">
          {point}
        </Text>
      </View>
      <Divider />
      <Text tone="muted" align="center">
        {available
          ? tx(
              "Richt je telefoon naar de gouden pijl",
              "Point your phone toward the golden arrow",
              "وجّه هاتفك نحو السهم الذهبي",
            )
          : tx(
              "Kijk naar het noorden en draai dan naar de gouden pijl",
              "Face north, then turn toward the golden arrow",
              "استقبل الشمال ثم استدر نحو السهم الذهبي",
            )}
      </Text>
    </ScreenScroll>
  );
}

/**
 * Shared by both buttons of the top row, which keeps their tiles alike. It is read only during
 * rendering, so it may be declared below the component that uses it.
 */
const BUTTON_WIDTH = 140;

/**
 * Pressing it changes nothing in the sensor: it opens an alert with the advice, under the same
 * title as the button.
 */
function Calibrate() {
  const { tx } = useTexts();
  const button = [styles.button, useTileStyle(BUTTON_WIDTH)];
  const title = tx("Kompas kalibreren", "Calibrate Compass", "معايرة البوصلة");
  const advice = tx(
    "Beweeg je telefoon een paar keer in een 8-vorm door de lucht, weg van metaal en elektronica, tot de naald stabiel is.",
    "Move your phone through a figure-8 in the air a few times, away from metal and electronics, until the needle settles.",
    "حرّك هاتفك في الهواء على شكل الرقم ٨ عدّة مرّات، بعيدًا عن المعادن والأجهزة الإلكترونية، حتى تستقرّ الإبرة.",
  );
  // The gold style comes last in the array, so its border and background win over those of the
  // tile style.
  return (
    <Button
      kind="secondary"
      glyph="explore"
      title={title}
      onPress={() => showAlert(title, advice)}
      style={[button, styles.gold]}
    />
  );
}

/**
 * Stands beside the still dial, which goes on showing the bearing relative to north.
 */
function NoCompassNote() {
  const { tx } = useTexts();
  return (
    <Hint align="center">
      {tx(
        "Interactief kompas alleen beschikbaar op een telefoon met kompassensor",
        "Interactive compass only available on device",
        "البوصلة التفاعلية متاحة فقط على الهاتف",
      )}
    </Hint>
  );
}

/**
 * Mere decoration, so the whole row is hidden from screen readers.
 */
function Divider() {
  return (
    <Row aria-hidden>
      <View style={styles.line} />
      <Text>{KAABA}</Text>
      <View style={styles.line} />
    </Row>
  );
}

/**
 * The two digits put after GOLD are its opacity: hex 26 is 38 of 255, about 15%. This works only
 * while GOLD is a six-digit hex colour.
 */
const styles = StyleSheet.create({
  button: { paddingHorizontal: 12 },
  gold: { borderColor: GOLD, backgroundColor: `${GOLD}26` },
  degrees: { fontSize: 34, lineHeight: 44, fontWeight: "700" },
  line: { width: 40, height: 2, borderRadius: 1, backgroundColor: GOLD },
});
