import type { GlyphName } from "@/constants/glyphs";
import { cleanAIText } from "@/lib/ai/formatted-text";

/** A titled part of the server's advice; `icon` is a code of the table below, or something else. */
export type AdviceSection = { title: string; content: string; icon?: string };

/** A section that the user wants to keep. */
export type FavoriteAdvice = {
  id: string;
  title: string;
  content: string;
  icon: string;
  /** The day of saving in UTC, "YYYY-MM-DD". */
  date: string;
};

type Look = { icon: GlyphName; color: `#${string}` };

const LOOKS: Record<string, Look | undefined> = {
  mosque: { icon: "mosque", color: "#1B5E20" },
  star: { icon: "star", color: "#F57F17" },
  shield: { icon: "shield", color: "#B71C1C" },
  family: { icon: "family-restroom", color: "#1565C0" },
  book: { icon: "menu-book", color: "#4A148C" },
  heart: { icon: "favorite", color: "#C62828" },
};
export const PLAIN_LOOK: Look = { icon: "auto-awesome", color: "#7B1FA2" };

export const lookOf = ({ icon = "" }: AdviceSection) => LOOKS[icon] ?? PLAIN_LOOK;

/** A saved section keeps the name of its icon, not its code. */
export const lookOfFavorite = ({ icon }: FavoriteAdvice) =>
  Object.values(LOOKS).find((look) => look?.icon === icon) ?? PLAIN_LOOK;

/** The favourite that this section is, if it is one: saved today, at this place, under this title. */
export function favoriteOf(favorites: FavoriteAdvice[], section: AdviceSection, place: number, today: string) {
  const title = cleanAIText(section.title);
  const id = `${today}_${place}`;
  return favorites.find((advice) => advice.title === title && (advice.id === id || advice.id.startsWith(`${id}_`)));
}

/** What to save of a section. Advice that was renewed today may have taken the place's id already. */
export function asFavorite(favorites: FavoriteAdvice[], section: AdviceSection, place: number, today: string) {
  const id = `${today}_${place}`;
  const taken = favorites.filter((advice) => advice.id === id || advice.id.startsWith(`${id}_`));
  const last = Math.max(0, ...taken.map((advice) => Number(advice.id.slice(id.length + 1) || 1)));
  return {
    id: last === 0 ? id : `${id}_${last + 1}`,
    title: cleanAIText(section.title),
    content: cleanAIText(section.content),
    icon: lookOf(section).icon,
    date: today,
  } satisfies FavoriteAdvice;
}
