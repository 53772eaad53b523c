/*
 * Shows a map page inside a full-screen layer and hands the chosen place to the caller. buildHtml
 * makes the page from the language, centre, selection and theme colours. The page sends strings
 * back, receive puts them through readPick, and what proves to be a place goes on to onPick. A
 * loading notice lies over the page until it is ready or sends its first message. Picking doesn't
 * close the layer from here; that is up to the caller.
 */
import { use, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { FullScreen } from "@/components/ui/full-screen";
import { IconButton } from "@/components/ui/icon-button";
import { LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { WEBSITE_URL } from "@/constants/build";
import { useTexts } from "@/lib/i18n/use-texts";
import { buildHtml, type PickedPlace, type Point, readPick } from "@/lib/planner/map-page";
import { MAP_ORIGIN } from "@/lib/planner/map-services";
import { useColors } from "@/lib/theme/theme-provider";
import { EmbeddedPage } from "@/platform/embedded-page";

type Props = {
  visible: boolean;
  centre: Point | null;
  selection: PickedPlace | null;
  onPick: (place: PickedPlace) => void;
  onClose: () => void;
};

/** A map over the whole screen, to choose a place on. Each opening starts anew. */
export function LocationPicker({ visible, onClose, ...map }: Props) {
  return (
    <FullScreen visible={visible} onBack={onClose}>
      <MapScreen onClose={onClose} {...map} />
    </FullScreen>
  );
}

/**
 * Goes to EmbeddedPage with the map, so that servers can tell which app is asking.
 */
const USER_AGENT = `Veltari/1 (Islamic family app; +${WEBSITE_URL})`;

function MapScreen({ centre, selection, onPick, onClose }: Omit<Props, "visible">) {
  const { language, tx } = useTexts();
  const colors = useColors();
  // Read from the context itself, which gives null without a provider where useSafeAreaInsets
  // would throw; hence the insets?. below.
  const insets = use(SafeAreaInsetsContext);
  // Goes from false to true and isn't set back while this screen stays mounted.
  const [isReady, setReady] = useState(false);

  function receive(message: string) {
    // The page has something to say, also when its map never came.
    setReady(true);
    // A message without a place ends here, so the page can send other things over the same
    // channel.
    const place = readPick(message);
    if (place) onPick(place);
  }

  // The top inset is padding, so the background colour runs on behind the status bar, while the
  // bottom one is a margin that lifts the page itself. The loading layer takes no touches, so they
  // reach the map beneath it.
  return (
    <View style={[styles.screen, { backgroundColor: colors.background, paddingTop: insets?.top }]}>
      <Row style={[styles.header, { borderColor: colors.border }]}>
        <Text size="title" style={{ flex: 1 }}>
          {tx("Kies locatie", "Pick location", "تحديد الموقع")}
        </Text>
        <IconButton glyph="close" tone="muted" label={tx("Sluiten", "Close", "إغلاق")} hitSlop={10} onPress={onClose} />
      </Row>
      <View style={[styles.page, { marginBottom: insets?.bottom }]}>
        <EmbeddedPage
          html={buildHtml({ language, centre, selection, colors })}
          title={tx("Kaart", "Map", "خريطة")}
          origin={MAP_ORIGIN}
          userAgent={USER_AGENT}
          background={colors.background}
          onMessage={receive}
          onReady={() => setReady(true)}
        />
        {!isReady && (
          <View style={styles.loading} pointerEvents="none">
            <LoadingNotice />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { height: 52, paddingHorizontal: 16, borderBottomWidth: StyleSheet.hairlineWidth },
  page: { flex: 1 },
  loading: { position: "absolute", inset: 0, justifyContent: "center" },
});
