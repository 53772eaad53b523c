/*
 * Shows the progress through a questionnaire as a percentage, a bar, an encouraging message and a
 * fraction. The two counts give one rounded percentage, and that picks the stage which sets the
 * bar's colour and the message.
 */
import { Card } from "@/components/ui/card";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useFigures } from "@/lib/i18n/figures";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * A stage holds from its own percentage up to where the next higher one begins, so 25 covers 25 to
 * 49.
 */
type Stage = { from: number; color: string; message: Texts };

/** From the last to the first. */
const stages: Stage[] = [
  {
    from: 100,
    color: "#059669",
    message: [
      "Voltooid! Jazaakallaahu khayran voor uw eerlijkheid",
      "Complete! Jazaakallaahu khayran for your honesty",
      "اكتمل! جزاك الله خيرًا على صدقك",
    ],
  },
  {
    from: 75,
    color: "#10B981",
    message: [
      "Bijna klaar! Eerlijkheid vermeerdert de beloning",
      "Almost there! Honesty multiplies the reward",
      "أنت قريب جدًا! الصدق يُضاعف الأجر",
    ],
  },
  {
    from: 50,
    color: "#8B5CF6",
    message: [
      "Baarakallaahu fiek! Meer dan de helft — ga eerlijk verder",
      "Baarakallaahu feek! More than half done — continue honestly",
      "بارك الله فيك! أكثر من النصف — واصل بصدق",
    ],
  },
  {
    from: 25,
    color: "#3B82F6",
    message: [
      "Maa shaa Allaah! U bent op de goede weg",
      "Maa shaa Allaah! You are on the right path",
      "ما شاء الله! أنت في الطريق الصحيح",
    ],
  },
  {
    from: 1,
    color: "#F59E0B",
    message: [
      "Goed begin! Elk eerlijk antwoord is een hasanah",
      "Good start! Every honest answer is a hasanah",
      "أحسنت! استمر — كل إجابة صادقة حسنة",
    ],
  },
  {
    from: 0,
    color: "#F59E0B",
    message: [
      "Begin met beantwoorden om hasanaat te verdienen",
      "Start answering to earn hasanaat",
      "ابدأ بالإجابة لتكسب حسنات",
    ],
  },
];

/** How much of a questionnaire is answered, with encouragement. */
export function HasanaatProgressBar({ answeredCount, totalCount }: { answeredCount: number; totalCount: number }) {
  const { tx } = useTexts();
  const figures = useFigures();
  // Without questions the division would give NaN, so that case is set to 0. Rounding comes before
  // the choice of stage: 1 of 8 is 12.5 and becomes 13.
  const percent = totalCount === 0 ? 0 : Math.round((answeredCount / totalCount) * 100);
  // The first match wins, which works only while the stages run from high to low. At 88 the test
  // for 100 fails and the one for 75 holds; in ascending order the stage from 0 would match first
  // each time. The fallback is there because find may return undefined as far as the types know.
  const stage = stages.find(({ from }) => percent >= from) ?? stages[stages.length - 1];
  const title = tx("✨ Hasanaat van Eerlijkheid", "✨ Hasanaat of Honesty", "✨ حسنات الصدق");

  // The bar takes a share from 0 to 1, so the percentage is divided again: 13 becomes 0.13, in
  // step with the figure above it.
  return (
    <Card style={{ gap: 10 }}>
      <Row style={{ justifyContent: "space-between" }}>
        <Text strong style={{ flexShrink: 1 }}>
          {title}
        </Text>
        <Text strong>{figures.percent(percent)}</Text>
      </Row>
      <ProgressBar value={percent / 100} color={stage.color} accessibilityLabel={title} />
      <Text size="small">{tx(...stage.message)}</Text>
      <Hint>{`${figures.fraction(answeredCount, totalCount)} ${tx("beantwoord", "answered", "مُجاب")}`}</Hint>
    </Card>
  );
}
