import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

/** Looks as Google asks of every sign-in button, in both colour schemes. */
export function GoogleButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const { t } = useTexts();
  return (
    <Tappable disabled={disabled} onPress={onPress} style={styles.button}>
      <Row gap={10} style={{ justifyContent: "center" }}>
        <GoogleGIcon />
        <Text strong style={{ color: "#3C4043" }}>
          {t("auth.sign_in_google")}
        </Text>
      </Row>
    </Tappable>
  );
}

/** Google's mark: an open ring in four colours with a bar into its middle. */
export function GoogleGIcon({ size = 18 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 18 18" accessibilityLabel="Google" fill="none" strokeWidth={3.5}>
      <Path d={arc(-42, -150)} stroke="#EA4335" />
      <Path d={arc(-150, -212)} stroke="#FBBC05" />
      <Path d={arc(-212, -308)} stroke="#34A853" />
      <Path d={arc(-308, -360)} stroke="#4285F4" />
      <Path d="M9 9H17.7" stroke="#4285F4" />
    </Svg>
  );
}

const RADIUS = 7.15;

/** A part of the ring, counter-clockwise between two angles; 0 points to the right. */
function arc(from: number, to: number) {
  const point = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(9 + RADIUS * Math.cos(angle)).toFixed(2)} ${(9 + RADIUS * Math.sin(angle)).toFixed(2)}`;
  };
  return `M${point(from)}A${RADIUS} ${RADIUS} 0 0 0 ${point(to)}`;
}

const styles = StyleSheet.create({
  button: { minHeight: 54, borderRadius: 16, borderWidth: 1, borderColor: "#DADCE0", backgroundColor: "#FFFFFF" },
});
