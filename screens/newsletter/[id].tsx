/*
 * Loads one newsletter by the id in the route and shows its date, title, Markdown text and
 * interactive elements. Until there is a letter, a single early return covers waiting, failure and
 * absence, so the code after it can rely on the data.
 */
import { useLocalSearchParams } from "expo-router";
import { DutchPage } from "@/components/newsletter/dutch-page";
import { Element } from "@/components/newsletter/elements";
import { MarkdownText } from "@/components/newsletter/markdown-text";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { elementsOf, newsletterDate, newsletterTitle } from "@/lib/newsletter/newsletter";
import { trpc } from "@/lib/server/trpc";

export default function NewsletterDetailScreen() {
  const { id = "0" } = useLocalSearchParams<{ id: string }>();
  // A missing id becomes 0 and one that isn't numeric becomes NaN. Neither is greater than 0, so
  // the query stays disabled and no request goes out.
  const number = Number.parseInt(id, 10);
  const reading = trpc.newsletter.get.useQuery({ id: number }, { enabled: number > 0 });
  const letter = reading.data;
  if (!letter) {
    return (
      <DutchPage>
        <ScreenScroll centered>
          <NoAnswer of={reading} empty={<Text align="center">Nieuwsbrief niet gevonden.</Text>} />
        </ScreenScroll>
      </DutchPage>
    );
  }
  // May be empty, in which case the header falls back to a general word.
  const title = newsletterTitle(letter);
  const elements = elementsOf(letter);
  return (
    <DutchPage>
      <ScreenHeader title={title || "Nieuwsbrief"} lines={1} />
      <ScreenScroll>
        <Hint>{newsletterDate(letter, { weekday: "long" })}</Hint>
        <Text size="title">{title}</Text>
        {letter.contentNl && <MarkdownText text={letter.contentNl} />}
        {elements.length > 0 && <SectionTitle title="Interactief" />}
        {elements.map((element, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a question has its place alone
          <Element key={place} element={element} />
        ))}
      </ScreenScroll>
    </DutchPage>
  );
}
