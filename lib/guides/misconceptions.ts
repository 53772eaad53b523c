import { useEffect, useEffectEvent, useState } from "react";
import { useBusy } from "@/lib/async/use-jobs";
import type { Language } from "@/lib/i18n/tx";
import { authedFetch } from "@/lib/server/requests";
import { isRecord, parseStored } from "@/lib/store/records";

type InEach<Field extends string> = Partial<Record<`${Field}_${Language}`, string>>;

/** A widespread idea about upbringing, and what the Quran and the Sunnah say to it. */
export type Misconception = { id: number | string; age_group?: string } & InEach<
  "misconception" | "clarification" | "refutation" | "evidences" | "practical_benefits"
>;

const isMisconception = (value: unknown): value is Misconception =>
  isRecord(value) && (typeof value.id === "number" || typeof value.id === "string");

/** The ages that the server files them under, to the letter and in this order. */
const KNOWN_GROUPS = [
  "الفطرة (٠–٧ سنوات)",
  "التمييز (٧–١٠ سنوات)",
  "التهيئة للبلوغ (١٢–١٤ سنة)",
  "التأسيس والزواج (١٦+ سنة)",
];

export type MisconceptionGroup = { name: string; isKnown: boolean; items: Misconception[] };

/** The known ages first, then the server's other groups as they come. */
export function groupMisconceptions(list: readonly Misconception[]): MisconceptionGroup[] {
  const groups = new Map<string, Misconception[]>(KNOWN_GROUPS.map((name) => [name, []]));
  for (const item of list) {
    const name = item.age_group || "general";
    groups.set(name, [...(groups.get(name) ?? []), item]);
  }
  return [...groups]
    .map(([name, items]) => ({ name, items, isKnown: KNOWN_GROUPS.includes(name) }))
    .filter(({ items }) => items.length > 0);
}

async function fetchMisconceptions(): Promise<Misconception[]> {
  const response = await authedFetch("/api/misconceptions");
  const answer = parseStored<unknown>(await response.text());
  if (!Array.isArray(answer)) throw new Error(`Answer ${response.status}`);
  return answer.filter(isMisconception);
}

/** The same for every age. Asked for when the screen first shows, and again when they are opened without having come. */
export function useMisconceptions(isOpen: boolean) {
  const [list, setList] = useState<Misconception[] | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const { busy, run } = useBusy();

  const load = () => run(() => fetchMisconceptions().then(setList, () => setHasFailed(true)));
  const loadOnce = useEffectEvent(() => void (list || load()));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening is another chance.
  useEffect(() => loadOnce(), [isOpen]);

  const failed = hasFailed && !busy && !list;
  return { list: list ?? [], loading: !list && !failed, failed, retry: load };
}

export type Misconceptions = ReturnType<typeof useMisconceptions>;
