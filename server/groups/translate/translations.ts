import type { Trilingual } from "@/lib/i18n/tx";

/** Built-in texts that the app has in Arabic alone, as it sends them. */
export const TRANSLATIONS: readonly Trilingual[] = [];
