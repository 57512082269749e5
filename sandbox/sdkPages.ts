/** Page that the payment SDK shows to the customer. Its texts and buttons come from the payment provider. */
export interface SdkPage {
  title: string;
  text?: string;
  /** Labels of the buttons. The first button is the one that customers usually press, for example "Pay". */
  choices: readonly string[];
}

/** Value that the payment provider receives instead of a button's label if the customer presses the back button. */
export const BACK = 'Back';
