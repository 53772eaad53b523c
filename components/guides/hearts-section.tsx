/*
 * Lists the heart actions of one age phase as cards that open to a method and its evidence. The
 * page decides which card is open, and favorites decides which hearts are marked; this section
 * only reads both and passes presses on. An action therefore goes by two ids, one for each of
 * them.
 */
import { Hint } from "@/components/ui/text";
import type { HeartAction } from "@/data/guides/types";
import { heartId } from "@/lib/guides/entries";
import type { Favorites } from "@/lib/guides/favorites";
import { SECTION_TINTS } from "@/lib/guides/guide";
import { getText } from "@/lib/guides/guide-text";
import type { GuidePage } from "@/lib/guides/use-guide-page";
import { useTexts } from "@/lib/i18n/use-texts";
import { GuideCard } from "./guide-card";
import { GuideVerse, GuideWords, Passage } from "./passage";

const TINT = SECTION_TINTS.hearts;

type Props = { actions: readonly HeartAction[]; page: GuidePage; favorites: Favorites };

/** What to plant in the heart at this age, with its evidence. */
export function HeartsSection({ actions, page, favorites }: Props) {
  const { language } = useTexts();
  return actions.map((action) => {
    // Favourites use an id made with the phase, while the page knows the open card by the action's
    // own id. Mixing them up would leave cards closed or hearts unmarked.
    const id = heartId(page.phase, action);
    const open = page.open.heart === action.id;
    // The description stays visible in both states: cut to one line while the card is closed, in
    // full once it is open.
    return (
      <GuideCard
        key={id}
        title={getText(action.title, language)}
        ink={TINT}
        hint={getText(action.description, language)}
        hintLines={open ? undefined : 1}
        favorite={{ marked: favorites.has(id), onToggle: () => favorites.toggle(id) }}
        open={open}
        onToggle={() => page.toggle("heart", action.id)}
      >
        <Planting action={action} />
      </GuideCard>
    );
  });
}

function Planting({ action }: { action: HeartAction }) {
  const { language, tx } = useTexts();
  // Either text may be empty, and then its passage disappears together with the title.
  const method = getText(action.method, language);
  const verse = getText(action.daleel, language);
  // The sources stand inside the evidence, so they show only when there is a verse. Their heading
  // compares the length with 0, because a bare 0 would itself be rendered, and React Native
  // doesn't allow that outside a text.
  return (
    <>
      {method && (
        <Passage title={tx("METHODE:", "METHOD:", "الطريقة:")} tint={TINT}>
          <GuideWords text={method} />
        </Passage>
      )}
      {verse && (
        <Passage title={tx("BEWIJS:", "EVIDENCE:", "الدليل:")} tint={TINT} boxed>
          <GuideVerse verse={verse} />
          {action.sources && action.sources.length > 0 && (
            <Hint strong>{tx("Bronvermelding:", "Source:", "التخريج:")}</Hint>
          )}
          {action.sources?.map((source) => (
            <Hint key={source.ar}>{`${source.type === "quran" ? "📖" : "📜"} ${source[language]}`}</Hint>
          ))}
        </Passage>
      )}
    </>
  );
}
