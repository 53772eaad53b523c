const memory = new Map<string, string>();

/** For the twins: small texts that outlive a reload of the page. Under Node.js they live as long as the process. */
export const pageStorage: Pick<Storage, "getItem" | "setItem" | "removeItem"> =
  typeof localStorage === "undefined"
    ? {
        getItem: (key) => memory.get(key) ?? null,
        setItem: (key, text) => void memory.set(key, text),
        removeItem: (key) => void memory.delete(key),
      }
    : localStorage;
