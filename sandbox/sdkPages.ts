/** Page of the payment SDK, as described by the payment provider. */
export interface SdkPage {
  title: string;
  text?: string;
  /** Buttons of the page. The first one is the usual choice. */
  choices: readonly string[];
}

/** Choice that the back button makes. */
export const BACK = 'Back';
