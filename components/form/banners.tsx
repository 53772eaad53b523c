/*
 * Holds the coloured boxes that stand around a questionnaire: a call to honesty, a notice about
 * who reads the answers, and a button-like banner for questions left open. All three share one
 * frame style. The first two bring their own palettes for light and dark, while the third takes
 * its colours from the theme.
 */
import { StyleSheet, View } from "react-native";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColorScheme, useColors } from "@/lib/theme/theme-provider";

/**
 * The keys must match the values of useColorScheme, which indexes this table directly. The text
 * colour is chosen together with the fill, so change them as a pair.
 */
const amber = {
  light: { fill: "#FFFBEB", border: "#FCD34D", text: "#92400E" },
  dark: { fill: "#2E2410", border: "#6B4F14", text: "#FCD98A" },
};

/**
 * Has the same shape as the amber table, so that both notices can read their colours in the same
 * way.
 */
const pink = {
  light: { fill: "#FDF2F8", border: "#F9C6DF", text: "#9D174D" },
  dark: { fill: "#2D1A24", border: "#6B2F4B", text: "#F9C6DF" },
};

export function HonestyBanner() {
  const { tx } = useTexts();
  // One lookup gives all three colours, so a change of scheme swaps fill, border and text
  // together.
  const { fill, border, text } = amber[useColorScheme()];
  return (
    <View style={[styles.banner, { backgroundColor: fill, borderColor: border }]}>
      <Text strong style={{ color: text }}>
        {tx("Wees eerlijk — Allaah kijkt mee", "Be honest — Allaah is watching", "كن صادقًا — الله مطّلع عليك")}
      </Text>
      <Text size="small" style={{ color: text }}>
        {tx(
          "Beantwoord elke vraag eerlijk en feitelijk. Uw antwoorden worden alleen gebruikt om u persoonlijk advies te geven. Allaah is Getuige over alles wat u zegt en doet.",
          "Answer every question honestly and factually. Your answers are only used to give you personal advice. Allaah is Witness over everything you say and do.",
          "أجب عن كل سؤال بصدق وواقعية. إجاباتك تُستخدم فقط لتقديم نصائح مناسبة لك. والله شهيد على كل ما تقوله وتفعله.",
        )}
      </Text>
    </View>
  );
}

/** Addressed to a wife; the screen decides when to show it. */
export function SpouseVisibilityNotice() {
  const { tx } = useTexts();
  const { fill, border, text } = pink[useColorScheme()];
  return (
    <View style={[styles.banner, { backgroundColor: fill, borderColor: border }]}>
      <Text size="small" style={{ color: text }}>
        {tx(
          "Voordat u schrijft: wat u hier schrijft, ziet uw man. Dat helpt hem u te begeleiden, uw zaken te behartigen en voor u te zorgen, in gehoorzaamheid aan Allaah.",
          "Before you write: what you write here is visible to your husband. This helps him guide you, manage your affairs and care for you, in obedience to Allaah.",
          "قبل أن تكتبي: ما تكتبينه هنا يراه زوجك، ليُعينه ذلك على توجيهك وتسيير أمورك ورعايتك، طاعةً لله.",
        )}
      </Text>
    </View>
  );
}

/** After a refused submission: how many questions are open, and the way to the first of them. */
export function ValidationBanner(props: { unansweredCount: number; onGoToFirst: () => void }) {
  // The caller does the counting and the scrolling; this banner only shows the number and passes
  // the press on.
  const { unansweredCount, onGoToFirst } = props;
  const { tx, dig } = useTexts();
  const colors = useColors();
  // Stands after the hooks, so that they still run when the count drops to 0 or rises from it.
  if (unansweredCount === 0) return null;

  // Only exactly 1 takes the singular: 1 gives "1 question not answered", 2 gives "2 questions not
  // answered".
  const questions = unansweredCount === 1 ? tx("vraag", "question", "سؤال") : tx("vragen", "questions", "أسئلة");
  const notAnswered = tx("niet beantwoord", "not answered", "لم تُجَب بعد");
  // The text borrows the page's background colour, because it stands on a fill in the error
  // colour.
  const color = { color: colors.background };

  return (
    <Tappable
      onPress={onGoToFirst}
      style={[styles.banner, { backgroundColor: colors.error, borderColor: colors.error }]}
    >
      <Text strong style={color}>
        {`${dig(unansweredCount)} ${questions} ${notAnswered}`}
      </Text>
      <Text size="small" style={color}>
        {tx(
          "Tik hier om naar de eerste onbeantwoorde vraag te gaan",
          "Tap here to go to the first unanswered question",
          "اضغط هنا للانتقال إلى أول سؤال لم يُجَب بعد",
        )}
      </Text>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  banner: { padding: 16, gap: 6, borderWidth: 1, borderRadius: 18 },
});
