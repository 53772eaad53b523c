import { StyleSheet, View } from "react-native";
import { QuotedText } from "@/components/adhkar/quoted-text";
import { OptionList } from "@/components/form/option-list";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Hint, Text } from "@/components/ui/text";
import type { EventAdviceItem, EventQuestion } from "@/data/event-advice/types";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";

const GOLD = "#C4A35A";

type QuestionProps = { question: EventQuestion; place: number; count: number; onAnswer: (value: string) => void };

/** One question; its answer leads on at once. */
export function QuestionView({ question, place, count, onAnswer }: QuestionProps) {
  const { language, isRTL } = useTexts();
  const counter = `${place} / ${count}`;
  return (
    <>
      <Text size="heading" role="heading">
        {question.text[language]}
      </Text>
      <OptionList
        key={question.id}
        mark="radio"
        options={question.options.map(({ value, label }) => ({ value, label: label[language] }))}
        isSelected={() => false}
        onPress={onAnswer}
      />
      <Hint align="center">{isRTL ? leftToRight(counter) : counter}</Hint>
    </>
  );
}

type AdviceProps = {
  advice: EventAdviceItem[];
  /** Absent where nothing was asked. */
  onAnswerAgain?: () => void;
  onContinue: () => void;
  onDone: () => void;
};

export function AdviceView({ advice, onAnswerAgain, onContinue, onDone }: AdviceProps) {
  const { tx, language } = useTexts();
  return (
    <>
      {onAnswerAgain && (
        <Button
          kind="secondary"
          glyph="refresh"
          title={tx("Vragen opnieuw", "Answer again", "إعادة الأسئلة")}
          onPress={onAnswerAgain}
        />
      )}
      {advice.map(({ body, daleel }) => (
        <Card key={`${body.en} ${daleel?.en}`}>
          <Text>{body[language]}</Text>
          {daleel && <Evidence text={daleel[language]} />}
        </Card>
      ))}
      <View style={styles.buttons}>
        <Button title={tx("Doorgaan", "Continue", "المتابعة")} onPress={onContinue} />
        <Button kind="secondary" title={tx("Klaar", "Done", "تمّ")} onPress={onDone} />
      </View>
    </>
  );
}

function Evidence({ text }: { text: string }) {
  const { isRTL } = useTexts();
  return (
    <Card stripe={GOLD} style={styles.evidence}>
      {isRTL ? <QuotedText text={text} /> : <Hint>{text}</Hint>}
    </Card>
  );
}

const styles = StyleSheet.create({
  evidence: { paddingVertical: 10, borderRadius: 12 },
  buttons: { gap: 12 },
});
