/** An answer with a code of its own instead of 0. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly data: unknown = null,
  ) {
    super(message);
  }
}

export function refuse(code: number, message = '', data: unknown = null): never {
  throw new Refusal(code, message, data);
}
