/*
 * Draws an element of a newsletter by its type: a poll, a quiz or a field for a reflection, and
 * nothing for another type. Poll and quiz share useChoice, which holds the index of the pressed
 * option. From that one number they work out at each render which options are locked, marked or
 * coloured. The state is local to the component, so an answer is gone once it unmounts.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { Card } from "@/components/ui/card";
import { CheckMark } from "@/components/ui/check-mark";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import type { NewsletterElement } from "@/lib/newsletter/newsletter";
import { giveHaptic } from "@/platform/haptics";

/**
 * Picks from the union the member with the given type, so each component below gets just the
 * fields of its own kind.
 */
type Of<Type extends NewsletterElement["type"]> = Extract<NewsletterElement, { type: Type }>;

/** A question of a newsletter. The answer stays on the screen; nobody else learns of it. */
export function Element({ element }: { element: NewsletterElement }) {
  if (element.type === "poll") return <Poll poll={element} />;
  if (element.type === "quiz") return <Quiz quiz={element} />;
  return element.type === "reflection" ? <Reflection reflection={element} /> : null;
}

/** The first choice counts. */
function useChoice() {
  // null stands for no answer yet. The first option has index 0, so callers must compare with null
  // and not test for a falsy value.
  const [chosen, setChosen] = useState<number | null>(null);
  // Stores whatever it is given, also a second time. The callers keep to the first choice by
  // disabling their cards as soon as chosen isn't null.
  const choose = (option: number) => {
    giveHaptic("light");
    setChosen(option);
  };
  return { chosen, choose };
}

function Poll({ poll: { question, options = [] } }: { poll: Of<"poll"> }) {
  const { chosen, choose } = useChoice();
  return (
    <Card>
      <Text size="heading">{question || "Peiling"}</Text>
      {options.map((option, place) => (
        <Card
          // biome-ignore lint/suspicious/noArrayIndexKey: an option has its place alone
          key={place}
          onPress={() => choose(place)}
          disabled={chosen !== null}
          chosen={chosen === place}
          style={chosen === place && styles.told}
        >
          <Row>
            <CheckMark shape={chosen === place ? "checkbox" : "radio"} checked={chosen === place} />
            <Text strong={chosen === place} style={{ flex: 1 }}>
              {option}
            </Text>
          </Row>
        </Card>
      ))}
      {chosen !== null && <Text tone="success">Bedankt voor uw stem!</Text>}
    </Card>
  );
}

/**
 * Without a correctIndex the first option counts as the right one; without options only the
 * question shows.
 */
function Quiz({ quiz: { question, options = [], correctIndex = 0 } }: { quiz: Of<"quiz"> }) {
  const { chosen, choose } = useChoice();
  const isOver = chosen !== null;
  return (
    <Card>
      <Text size="heading">{question || "Quiz"}</Text>
      {options.map((option, place) => {
        // The right option is marked after any answer, not just when it was pressed. With
        // correctIndex 1 and a press on 0, option 0 gets ✗ and option 1 gets ✓, while the others
        // stay plain.
        const isRight = isOver && place === correctIndex;
        const isWrong = chosen === place && !isRight;
        const tone = isRight ? "success" : isWrong ? "error" : undefined;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: an option has its place alone
          <Card key={place} onPress={() => choose(place)} disabled={isOver} tone={tone} style={tone && styles.told}>
            <Text strong={tone !== undefined} tone={tone}>
              {`${isRight ? "✓ " : isWrong ? "✗ " : ""}${option}`}
            </Text>
          </Card>
        );
      })}
      {isOver &&
        (chosen === correctIndex ? (
          <Text tone="success">Correct! Maa shaa Allaah.</Text>
        ) : (
          <Text tone="error">Helaas, probeer het opnieuw.</Text>
        ))}
    </Card>
  );
}

/**
 * The text must be longer than this: 10 characters bring no thanks, 11 do. Spaces count, as
 * nothing is trimmed.
 */
const SHORTEST_THOUGHT = 10;

function Reflection({ reflection: { prompt } }: { reflection: Of<"reflection"> }) {
  const [text, setText] = useState("");
  const question = prompt || "Reflectie";
  return (
    <Card>
      <Text size="heading">{question}</Text>
      <InputBox
        value={text}
        onChangeText={setText}
        placeholder="Schrijf uw gedachten hier..."
        accessibilityLabel={question}
        lines={3}
      />
      {text.length > SHORTEST_THOUGHT && <Text tone="success">Jazaak Allaahu khayran voor uw reflectie.</Text>}
    </Card>
  );
}

const styles = StyleSheet.create({
  // What can't be pressed any more is faint, but not the answer.
  told: { opacity: 1 },
});
