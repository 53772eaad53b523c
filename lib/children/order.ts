/** The oldest child first; those without a birth date stand last, as they were entered. */
export const oldestFirst = <T extends { birthDate?: string }>(children: readonly T[]): T[] =>
  [...children].sort((one, other) => {
    const [a, b] = [one.birthDate || "9999", other.birthDate || "9999"];
    return a < b ? -1 : a > b ? 1 : 0;
  });
