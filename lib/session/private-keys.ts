/** Where the phone keeps a user's rotation among co-wives. */
export const qasmStorageKey = (userId: number) => `@qasm_state_${userId}`;

/** Where it keeps whether she is excused from prayer. */
export const haidExcusedKey = (userId: number) => `@haid_excused_${userId}`;

/** What a sign-out removes from the phone, since nobody else may find it there. Each feature adds its own keys. */
export const privateKeysOf = (userId: number) => [qasmStorageKey(userId), haidExcusedKey(userId)];
