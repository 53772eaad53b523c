// A page has no secure store. Its twin keeps the entries apart from the key-value store, as the phone does.
const PREFIX = "veltari-secret:";
const memory = new Map<string, string>();
const page = typeof localStorage === "undefined" ? null : localStorage;

export async function getSecret(key: string): Promise<string | null> {
  return page ? page.getItem(PREFIX + key) : (memory.get(key) ?? null);
}

export async function setSecret(key: string, text: string): Promise<void> {
  if (page) page.setItem(PREFIX + key, text);
  else memory.set(key, text);
}

export async function removeSecret(key: string): Promise<void> {
  if (page) page.removeItem(PREFIX + key);
  else memory.delete(key);
}
