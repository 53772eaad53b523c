import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";

type Props = { question: string; answer: string; onPress: () => void };

/** A question, and underlined behind it, on one line, the way to its answer. All of it can be pressed. */
export function PromptLink({ question, answer, onPress }: Props) {
  return (
    <Tappable role="link" onPress={onPress}>
      <Hint align="center">
        {question}
        <Text size="small" tone="primary" strong style={{ textDecorationLine: "underline" }}>
          {answer.replaceAll(" ", "\u00a0")}
        </Text>
      </Hint>
    </Tappable>
  );
}
