/*
 * Draws the editing card for one newsletter element and keeps no state of its own. Text is read
 * from the element through `questionOf` and `optionsOf`, and an edit goes back up as an element
 * built by `withQuestion` or `withOption`. The parent has to store what `onChange` delivers and
 * pass it in again, or the typed text will not stay in the inputs.
 */
import { Card } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { optionsOf, questionOf, withOption, withQuestion } from "@/lib/admin/newsletter-form";
import { useTexts } from "@/lib/i18n/use-texts";
import type { NewsletterElement } from "@/lib/newsletter/newsletter";

type Props = {
  element: NewsletterElement;
  onChange: (element: NewsletterElement) => void;
  onRemove: () => void;
};

/** A poll, quiz or reflection question as it is written. */
export function ElementCard({ element, onChange, onRemove }: Props) {
  const { t, tx } = useTexts();
  const { type } = element;
  // A type without an entry here is shown by its raw name in the heading.
  const kinds: Record<string, string> = {
    poll: tx("Peiling", "Poll", "استطلاع"),
    quiz: tx("Quiz", "Quiz", "اختبار"),
    reflection: tx("Reflectie", "Reflection", "تأمل"),
  };
  const question =
    type === "reflection"
      ? tx("Reflectievraag...", "Reflection question...", "سؤال للتأمل...")
      : tx("Vraag...", "Question...", "السؤال...");

  return (
    <Card>
      <Row>
        <Text strong tone="primary" style={{ flex: 1, textTransform: "uppercase" }}>
          {kinds[type] ?? type}
        </Text>
        <IconButton glyph="close" tone="error" label={t("settings.delete")} onPress={onRemove} />
      </Row>
      <InputBox
        placeholder={question}
        value={questionOf(element)}
        onChangeText={(text) => onChange(withQuestion(element, text))}
      />
      {optionsOf(element).map((option, place) => {
        // The name doubles as the key because it depends on position alone: place 0 gives "Option
        // 1". Keyed by its text, an input would be remounted at each keystroke and lose focus.
        const name = `${tx("Optie", "Option", "الخيار")} ${place + 1}`;
        return (
          <InputBox
            key={name}
            placeholder={name}
            value={option}
            onChangeText={(text) => onChange(withOption(element, place, text))}
          />
        );
      })}
    </Card>
  );
}
