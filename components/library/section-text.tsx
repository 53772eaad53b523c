import { useState } from "react";
import { LayoutAnimation, View } from "react-native";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { withVerses } from "@/lib/i18n/bidi";
import { foldText, groupLabel, LONGEST_TEXT, paragraphsOf } from "@/lib/library/reading";
import { ReadingText } from "./reading-text";

type Props = { title: string; text: string };

/** A section of a chapter. A long one is folded into groups, of which the first is open. */
export function SectionText({ title, text }: Props) {
  const groups = text.length > LONGEST_TEXT ? foldText(text) : [];
  // Some exist in other languages alone. They take no room.
  if (!title && !text) return null;
  return (
    <View style={{ gap: 12 }}>
      {title !== "" && <ReadingText strong>{title}</ReadingText>}
      {groups.length > 1 ? (
        groups.map((group, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a group has its place alone
          <Group key={place} group={group} startsOpen={place === 0} />
        ))
      ) : (
        <Paragraphs of={paragraphsOf(text)} />
      )}
    </View>
  );
}

function Group({ group, startsOpen }: { group: string[]; startsOpen: boolean }) {
  const [isOpen, setOpen] = useState(startsOpen);
  const toggle = (opens: boolean) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(opens);
  };
  return (
    <ExpandableSection title={withVerses(groupLabel(group))} titleLines={1} open={isOpen} onToggle={toggle}>
      <Paragraphs of={group} />
    </ExpandableSection>
  );
}

/** Some books keep their paragraphs apart with a blank line and others don't: the reader sees them alike. */
function Paragraphs({ of: paragraphs }: { of: string[] }) {
  return paragraphs.map((paragraph, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a text can say the same twice
    <ReadingText key={place}>{paragraph}</ReadingText>
  ));
}
