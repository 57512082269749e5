/** A capability that failed; `kind` comes from the closed list that the capability names. */
export class PlatformError<Kind extends string = string> extends Error {
  constructor(
    readonly kind: Kind,
    message: string = kind,
  ) {
    super(message);
    this.name = 'PlatformError';
  }
}
