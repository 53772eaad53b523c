/*
 * Chooses how the Names of one age are laid out, by which of three lists the data holds, and falls
 * back to a short message when all are empty. Names and stations open as cards that get
 * translated; groups and the practical example read their texts straight from the data. All cards
 * share the open state of the page: a group is remembered apart from the Name opened inside it, so
 * both can be open together.
 */
import { Text } from "@/components/ui/text";
import type { GuideText, HeartStation, NameGroup, NamesAgeGroup, PracticalExample } from "@/data/guides/types";
import { SECTION_TINTS } from "@/lib/guides/guide";
import { getText } from "@/lib/guides/guide-text";
import { useTexts } from "@/lib/i18n/use-texts";
import { GuideCard } from "./guide-card";
import { NameCard, type NamesView, TranslatedCard } from "./name-card";
import { GuidePoints, GuideVerse, GuideWords, Passage } from "./passage";

const TINT = SECTION_TINTS.names;

/**
 * The section takes the names out and passes the rest on as one view to its cards.
 */
type Props = NamesView & { names: NamesAgeGroup | undefined };

/** The Names of Allaah for this age: one by one, in groups, or as stations of the heart. */
export function NamesSection({ names: phase, ...view }: Props) {
  const { tx } = useTexts();
  // The first list that isn't empty wins, and an empty one counts as absent. A phase with both
  // names and groups therefore shows its names only.
  if (phase?.names?.length) {
    return phase.names.map((entry) => <NameCard key={entry.name} view={view} entry={entry} />);
  }
  if (phase?.groups?.length) {
    return phase.groups.map((group) => <GroupCard key={getText(group.group, "ar")} view={view} group={group} />);
  }
  // The practical example is drawn in this layout alone, above the stations.
  if (phase?.heartStations?.length) {
    return (
      <>
        {phase.practicalExample && <Example example={phase.practicalExample} />}
        {phase.heartStations.map((station) => (
          <StationCard key={getText(station.station, "ar")} view={view} station={station} />
        ))}
      </>
    );
  }
  return <Text align="center">{tx("Geen data", "No data", "لا توجد بيانات")}</Text>;
}

function GroupCard({ view, group }: { view: NamesView; group: NameGroup }) {
  const { language, tx } = useTexts();
  // Taken from the Arabic whatever the reader's language, so the id stays the same when the
  // language changes. It also becomes the prefix for the ids of the Names inside.
  const id = getText(group.group, "ar");
  // Where this or the next comes out empty, its line is left out of the card.
  const buildsOn = getText(group.buildsOn, language);
  const preparesFor = getText(group.preparesFor, language);
  // A member can be a bare string or a full entry. Both are listed in the hint, but only an entry
  // gets a card: "A" beside an entry named "B" gives the hint "A • B" and one card, for B.
  return (
    <GuideCard
      title={getText(group.group, language)}
      ink={TINT}
      hint={group.names.map((name) => (typeof name === "string" ? name : name.name)).join(" • ")}
      open={view.page.open.group === id}
      onToggle={() => view.page.toggle("group", id)}
    >
      {buildsOn && <GuideWords text={`${tx("Bouwt voort op:", "Builds on:", "يبني على:")} ${buildsOn}`} />}
      {preparesFor && <GuideWords text={`${tx("Bereidt voor op:", "Prepares for:", "يُهيّئ لـ:")} ${preparesFor}`} />}
      {group.names.map(
        (name) => typeof name !== "string" && <NameCard key={name.name} view={view} entry={name} group={id} />,
      )}
    </GuideCard>
  );
}

/**
 * Always in view, with no opening and so no request for a translation.
 */
function Example({ example: { name, ageSpecific } }: { example: PracticalExample }) {
  const { language, tx } = useTexts();
  // An absent list gives undefined, which React draws as nothing.
  const points = (title: string, texts?: readonly GuideText[]) =>
    texts && (
      <Passage title={title} tint={TINT}>
        <GuidePoints points={texts.map((text) => getText(text, language))} />
      </Passage>
    );
  return (
    <Passage
      title={`${tx("Praktisch voorbeeld:", "Practical example:", "مثال تطبيقي:")} ${getText(name, language)}`}
      tint={TINT}
      boxed
    >
      {points(tx("Tasfiya:", "Tasfiya:", "التصفية:"), ageSpecific.tasfiya)}
      {points(tx("Tarbiya:", "Tarbiya:", "التربية:"), ageSpecific.tarbiya)}
    </Passage>
  );
}

/**
 * Reads its texts through textOf, so that a translation asked for on opening can take the place of
 * a missing text.
 */
function StationCard({ view, station }: { view: NamesView; station: HeartStation }) {
  const { language, tx } = useTexts();
  const { textOf } = view.translations;
  const method = textOf(station.method);
  const verse = textOf(station.evidence);
  // The Arabic name identifies the station; where that is empty, the name in the reader's language
  // does.
  return (
    <TranslatedCard
      view={view}
      id={getText(station.station, "ar") || getText(station.station, language)}
      entry={station}
      title={textOf(station.station)}
      hint={textOf(station.meaning)}
    >
      {method && (
        <Passage title={tx("Methode:", "Method:", "الأسلوب:")} tint={TINT}>
          <GuideWords text={method} />
        </Passage>
      )}
      {verse && (
        <Passage tint={TINT} boxed>
          <GuideVerse verse={verse} />
        </Passage>
      )}
    </TranslatedCard>
  );
}
