/** Where the device keeps the user's rotation among co-wives. */
export const qasmStorageKey = (userId: number) => `@qasm_state_${userId}`;
