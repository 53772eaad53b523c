import { useEffect, useMemo, useState } from "react";
import { getItem, watchItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";

/**
 * What the phone keeps under a key, also after every change of it, wherever that is made. Undefined until it has been
 * read; what can't be read counts as absent. `parse` stands outside the component.
 */
export function useStored<T>(key: StoreKey, parse: (text: string | null) => T): T | undefined {
  const [stored, setStored] = useState<{ key: StoreKey; text: string | null }>();

  useEffect(() => {
    let superseded = false;
    const show = (text: string | null) => {
      superseded = true;
      setStored({ key, text });
    };
    const stop = watchItem(key, show);
    getItem(key)
      .catch(() => null)
      .then((text) => superseded || show(text));
    return () => {
      superseded = true;
      stop();
    };
  }, [key]);

  // The same value until the text changes, so whoever depends on it runs once.
  const text = stored?.key === key ? stored.text : undefined;
  return useMemo(() => (text === undefined ? undefined : parse(text)), [text, parse]);
}
