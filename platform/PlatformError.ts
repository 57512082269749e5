/** Error of a phone feature, such as the camera. `kind` is the reason. Each feature defines its own list of reasons. */
export class PlatformError<Kind extends string = string> extends Error {
  constructor(
    readonly kind: Kind,
    message: string = kind,
  ) {
    super(message);
    this.name = 'PlatformError';
  }
}
