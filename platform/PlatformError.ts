/** Error of a phone feature. `kind` is the reason, from a list that each feature defines. */
export class PlatformError<Kind extends string = string> extends Error {
  constructor(
    readonly kind: Kind,
    message: string = kind,
  ) {
    super(message);
    this.name = 'PlatformError';
  }
}
