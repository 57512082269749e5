/** One of the payment SDK's own pages, as the provider describes it. */
export interface SdkPage {
  title: string;
  text?: string;
  /** The first one is what most people want. */
  choices: readonly string[];
}

/** The back key on one of them. */
export const BACK = 'Back';
