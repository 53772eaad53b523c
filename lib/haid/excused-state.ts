import { removeItem } from "@/platform/store";

const excusedKey = (userId: number) => `@haid_excused_${userId}`;

/** Forgets whether the user is excused from prayer. */
export const clearExcusedState = (userId: number) => removeItem(excusedKey(userId));
