/*
 * Lays out a fixed reading page about the night prayer: a header with a way back, and below it a
 * scrolling column of cards. The words come from the night-prayer data and from tx, both chosen by
 * the language in use. The sections share the small pieces NightCard, Box, Icon and Arabic, which
 * carry the gold and light colours. The page keeps no state and takes its colours from constants
 * instead of the theme.
 */
import { StatusBar } from "expo-status-bar";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ArabicText } from "@/components/ui/arabic-text";
import { COLUMN } from "@/components/ui/column";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { NIGHT_DESCENT, NIGHT_VERSE, QIYAM_HADITH, QIYAM_INSTRUCTIONS, WAKING_WORDS } from "@/data/night-prayer";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";

/** Always as dark as the night in which it is read. */
const PAGE = "#0D1B2A";
/**
 * The header and the cards share this colour, one shade lighter than the page, so that they stand
 * out from it.
 */
const SURFACE = "#1B2838";
/**
 * Keep this in the form of six hex digits: the styles below append two more digits to it for
 * transparency.
 */
const GOLD = "#C4A35A";
const LIGHT = "#EDE8DC";

export default function QiyamScreen() {
  // The page is a plain View, so the room for the status bar has to be added by hand. The header
  // does that with its own padding, which lets its background run up to the top edge.
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, backgroundColor: PAGE }}>
      <StatusBar style="light" />
      <Header top={top} />
      <ScrollView contentContainerStyle={styles.content}>
        <LastThird />
        <Hadith />
        <WakingWords />
        <Instructions />
        <Motivation />
      </ScrollView>
    </View>
  );
}

/**
 * The title is centred between the back button and an empty View of the same width. Without that
 * View the title would stand off centre by half the button's width, 24 of the 48.
 */
function Header({ top }: { top: number }) {
  // The arrow points to the side where reading begins: right in a right-to-left language, left
  // otherwise.
  const { t, tx, isRTL } = useTexts();
  return (
    <View style={[styles.header, { paddingTop: top + 8 }]}>
      <Row style={styles.line}>
        <Tappable onPress={() => goBackOr("/(tabs)")} accessibilityLabel={t("auth.back")} style={styles.back}>
          <Icon name={isRTL ? "arrow-forward" : "arrow-back"} />
        </Tappable>
        <Text size="heading" align="center" role="heading" style={[styles.gold, { flex: 1 }]}>
          {tx("Nachtgebed (Qiyaam)", "Night Prayer (Qiyaam)", "قيام الليل")}
        </Text>
        <View style={{ width: styles.back.width }} />
      </Row>
    </View>
  );
}

/**
 * Opens the page without a card: its style has no background, so the icon and text stand directly
 * on the dark page.
 */
function LastThird() {
  const { tx, language } = useTexts();
  return (
    <View style={styles.night}>
      <Icon name="nightlight-round" size={48} />
      <Text size="title" align="center" style={styles.gold}>
        {tx("Het laatste derde deel van de nacht", "The Last Third of the Night", "الثلث الأخير من الليل")}
      </Text>
      <Text align="center" style={styles.light}>
        {NIGHT_DESCENT[language]}
      </Text>
    </View>
  );
}

/**
 * The text of the hadith is Arabic in each language, and only the explanation follows the user's
 * choice. The source is therefore aligned right as well, under the Arabic that it belongs to.
 */
function Hadith() {
  const { tx, language } = useTexts();
  return (
    <NightCard icon="menu-book" title={tx("De hadieth", "The Hadieth", "الحديث")}>
      <Arabic>{QIYAM_HADITH.text}</Arabic>
      <Text size="small" style={[styles.gold, styles.arabic]}>
        {QIYAM_HADITH.source}
      </Text>
      <Box>
        <Text style={styles.light}>{QIYAM_HADITH.explanation[language]}</Text>
      </Box>
    </NightCard>
  );
}

/**
 * Each phrase serves as its own key, so the phrases in WAKING_WORDS must differ from one another.
 * The title is long and this card has no icon, which leaves it the full width.
 */
function WakingWords() {
  const { tx } = useTexts();
  return (
    <NightCard
      title={tx(
        "Wat te zeggen bij het wakker worden 's nachts",
        "What to say when waking at night",
        "ما يقال عند الاستيقاظ ليلاً",
      )}
    >
      {WAKING_WORDS.map((words) => (
        <Arabic key={words}>{words}</Arabic>
      ))}
      <Box>
        <Row align="flex-start" gap={8}>
          <Icon name="star" size={20} />
          <Text strong style={[styles.gold, { flex: 1 }]}>
            {tx(
              "Hij wordt verhoord. Als hij wudu maakt en bidt, wordt zijn gebed geaccepteerd.",
              "He will be answered. If he makes wudu and prays, his prayer will be accepted.",
              "استُجيب له، فإن توضأ وصلى قُبلت صلاته",
            )}
          </Text>
        </Row>
      </Box>
    </NightCard>
  );
}

function Instructions() {
  // dig is applied to the steps just before they are shown, so the data can hold them in one way
  // of writing.
  const { tx, dig, language, isRTL } = useTexts();
  // Title, steps and opening du'a are taken together from one language, so they cannot get mixed.
  // The steps are also used as keys and must differ within a language.
  const { title, steps, dua, duaSource } = QIYAM_INSTRUCTIONS[language];
  return (
    <NightCard title={title}>
      {steps.map((step) => (
        <Text key={step} style={[styles.light, isRTL && styles.arabic]}>
          {dig(step)}
        </Text>
      ))}
      <Box>
        <Text strong style={styles.gold}>
          {tx("Openingsdu'a voor het nachtgebed:", "Opening du'a for night prayer:", "دعاء استفتاح قيام الليل:")}
        </Text>
        {isRTL ? <Arabic>{dua}</Arabic> : <Text style={styles.light}>{dua}</Text>}
        <Text size="small" style={styles.gold}>
          {duaSource}
        </Text>
      </Box>
    </NightCard>
  );
}

/**
 * For a right-to-left language the Arabic verse is taken by name and drawn with ArabicText. Other
 * languages look up their own translation and show it as ordinary centred text.
 */
function Motivation() {
  const { language, isRTL } = useTexts();
  return (
    <View style={[styles.card, { alignItems: "center" }]}>
      <Icon name="favorite" size={28} />
      {isRTL ? (
        <Arabic>{NIGHT_VERSE.ar}</Arabic>
      ) : (
        <Text align="center" style={styles.light}>
          {NIGHT_VERSE[language]}
        </Text>
      )}
    </View>
  );
}

/**
 * The properties are spread after the colour and could replace it, but the type admits only a name
 * and a size, so the icons stay gold. Without a size, Glyph decides on its own.
 */
const Icon = (icon: { name: GlyphName; size?: number }) => <Glyph color={GOLD} {...icon} />;

/**
 * The title takes the room that is left beside the icon, or the whole row when no icon is given.
 * The children follow below it, spaced by the gap of the card style.
 */
function NightCard({ icon, title, children }: { icon?: GlyphName; title: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <Row gap={8}>
        {icon && <Icon name={icon} />}
        <Text size="heading" role="heading" style={[styles.gold, { flex: 1 }]}>
          {title}
        </Text>
      </Row>
      {children}
    </View>
  );
}

/**
 * A faint golden panel inside a card, for what explains or rounds off the text above it.
 */
const Box = ({ children }: { children: ReactNode }) => <View style={styles.box}>{children}</View>;

/**
 * Accepts one string only, not nested elements, so callers with several phrases render one Arabic
 * for each.
 */
const Arabic = ({ children }: { children: string }) => <ArabicText style={styles.light}>{children}</ArabicText>;

/**
 * The components above may refer to these styles because they read them only when they render,
 * after the module has loaded. The two digits behind GOLD are its opacity in hex: 1F is 31 of 255,
 * about 12 percent, and 14 is 20 of 255, about 8 percent.
 */
const styles = StyleSheet.create({
  header: { paddingBottom: 8, backgroundColor: SURFACE },
  line: { ...COLUMN, paddingHorizontal: 12 },
  back: { width: 48, height: 48, borderRadius: 24, alignItems: "center", backgroundColor: `${GOLD}1F` },
  content: { ...COLUMN, padding: 20, gap: 16 },
  night: { alignItems: "center", gap: 8, paddingVertical: 12 },
  card: { padding: 20, gap: 12, borderRadius: 20, backgroundColor: SURFACE },
  box: { padding: 14, gap: 8, borderRadius: 14, backgroundColor: `${GOLD}14` },
  gold: { color: GOLD },
  light: { color: LIGHT },
  arabic: { textAlign: "right", writingDirection: "rtl" },
});
