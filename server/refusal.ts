/** An answer other than the one hoped for: its status, and a text for the user or a machine code. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}
