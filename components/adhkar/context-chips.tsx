/*
 * Lists the occasions as chips under the title of their group. A pressed chip hands its id, not
 * its label, to onChoose, and the line at the top leads back; the caller decides what is shown
 * next.
 */
import { View } from "react-native";
import { BackLine } from "@/components/ui/back-line";
import { Chip } from "@/components/ui/chip";
import { Row } from "@/components/ui/row";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { CONTEXT_GROUPS } from "@/data/adhkar/contexts";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = { onChoose: (context: string) => void; onBack: () => void };

/** Every occasion, by group. */
export function ContextChips({ onChoose, onBack }: Props) {
  const { tx } = useTexts();
  // Titles and labels hold one text for each language, in the order that tx takes them. The first
  // text of a title is its key, so no two groups may share it.
  return (
    <ScreenScroll>
      <BackLine onPress={onBack} />
      {CONTEXT_GROUPS.map(({ title, contexts }) => (
        <View key={title[0]} style={{ gap: 12 }}>
          <SectionTitle title={tx(...title)} />
          <Row wrap gap={8}>
            {Object.entries(contexts).map(([id, label]) => (
              <Chip key={id} title={tx(...label)} onPress={() => onChoose(id)} />
            ))}
          </Row>
        </View>
      ))}
    </ScreenScroll>
  );
}
