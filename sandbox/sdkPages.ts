/** Page that the payment SDK shows. The payment provider sends its texts and buttons. */
export interface SdkPage {
  title: string;
  text?: string;
  /** Labels of the buttons. The first button is the usual choice. */
  choices: readonly string[];
}

/** Choice that the back button selects. */
export const BACK = 'Back';
