import { useEffect, useState } from "react";
import type { AdhkarCategory } from "@/data/adhkar/types";
import { authedFetch } from "@/lib/server/requests";
import { recordsIn } from "@/lib/store/records";
import { cacheDhikrForWidget, mapDbContextToWidgetContext } from "@/widgets/dhikr-cache";
import { normAr } from "./arabic";

type Language = "ar" | "nl" | "en";

/** As the server gives it; any text may also be empty. */
export type ServerAdhkarItem = {
  id: number | string;
  translit_nl?: string;
  category?: string;
  repetitions?: number;
} & {
  [text in `${"text" | "how_to_apply" | "reward"}_${Language}`]?: string;
};

const FOR_WIDGET = 15;

/** The server's adhkar for an occasion, asked anew each time one is chosen. Without an answer there are none. */
export function useServerAdhkar(context: string | null) {
  const [answer, setAnswer] = useState<ServerAdhkarItem[] | null>(null);
  useEffect(() => {
    if (!context) return;
    let isChosen = true;
    askFor(context).then((items) => isChosen && setAnswer(items));
    return () => {
      isChosen = false;
      setAnswer(null);
    };
  }, [context]);
  return { items: answer ?? [], loading: context !== null && answer === null };
}

async function askFor(context: string): Promise<ServerAdhkarItem[]> {
  try {
    const response = await authedFetch(`/api/adhkar?context=${context}`);
    const items = recordsIn<ServerAdhkarItem>(response.ok ? await response.json() : []);
    if (items.length > 0) keepForWidget(items, context);
    return items;
  } catch (error) {
    console.error("Error fetching adhkar:", error);
    return [];
  }
}

function keepForWidget(items: ServerAdhkarItem[], context: string) {
  const dhikr = items.slice(0, FOR_WIDGET).map((item) => ({
    text: item.text_ar || item.text_nl || "",
    source: item.category || "",
    reward: item.reward_ar || item.reward_nl || "",
    context,
  }));
  cacheDhikrForWidget(dhikr, mapDbContextToWidgetContext(context));
}

/** How it sounds: as the server says, or as the library does when the same words stand there at the same place. */
export function soundOfServerItem(
  item: ServerAdhkarItem,
  place: number,
  category: AdhkarCategory | undefined,
): string | undefined {
  if (item.translit_nl) return item.translit_nl;
  const twin = category?.adhkar[place];
  return normAr(twin?.text) === normAr(item.text_ar) ? twin?.translit : undefined;
}
