import { StyleSheet, View } from "react-native";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { type MarkdownBlock, parseMarkdown } from "@/lib/newsletter/markdown";

/** The text of a newsletter as its writer meant it to look. */
export const MarkdownText = ({ text }: { text: string }) => (
  <View style={{ gap: 12 }}>
    {parseMarkdown(text).map((block, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a paragraph has its place alone
      <Block key={place} block={block} />
    ))}
  </View>
);

function Block({ block: { type, mark, parts } }: { block: MarkdownBlock }) {
  const words = parts.map(({ text, strong }, place) =>
    strong ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: words have their place alone
      <Text key={place} strong size={type === "heading" ? "heading" : "body"}>
        {text}
      </Text>
    ) : (
      text
    ),
  );
  if (type === "heading") {
    return (
      <Text size="heading" role="heading">
        {words}
      </Text>
    );
  }
  if (type === "paragraph") return <Text style={styles.line}>{words}</Text>;
  return (
    <Row gap={8} align="flex-start">
      <Text style={styles.line}>{mark}</Text>
      <Text style={[styles.line, { flex: 1 }]}>{words}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({ line: { lineHeight: 28 } });
