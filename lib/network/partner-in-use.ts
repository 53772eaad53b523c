/**
 * Whom a call about a spouse names. With one spouse or none it names nobody, and the server knows who is meant; with
 * several it is the first of the `wanted` ones who is still listed, or else the first one listed.
 */
export function partnerInUse(
  partners: readonly { id: number }[] | undefined,
  ...wanted: (number | null | undefined)[]
): { partnerId: number } | undefined {
  if (!partners || partners.length < 2) return undefined;
  const partnerId = wanted.find((id) => partners.some((partner) => partner.id === id));
  return { partnerId: partnerId ?? partners[0].id };
}
