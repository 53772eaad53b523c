import { haidExcusedKey } from "@/lib/haid/excused-state";
import { qasmStorageKey } from "@/lib/qasm/storage";

/** What a sign-out removes from the phone, since nobody else may find it there. Each feature adds its own keys. */
export const privateKeysOf = (userId: number) => [qasmStorageKey(userId), haidExcusedKey(userId)];
