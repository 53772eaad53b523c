/** By what an account's talks are known among those of everybody who ever used this phone, which the server may list. */
export type OwnRows = {
  numbers: number[];
  /** Until then nobody else had used it. */
  until: number;
};

type Row = { dbId?: number; createdAt?: string | null };

export const isOwnRow = ({ numbers, until }: OwnRows, { dbId, createdAt }: Row) =>
  numbers.some((number) => number === dbId) || (Date.parse(createdAt ?? "") || 0) <= until;
