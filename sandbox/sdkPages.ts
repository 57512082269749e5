/** Page that the payment SDK shows to the customer. Its texts and buttons come from the payment provider. */
export interface SdkPage {
  title: string;
  text?: string;
  /** Labels of the buttons. The first button is the one that customers usually press, for example "Pay". */
  choices: readonly string[];
}

/** Value in `choices` if the customer presses the back button instead of a button on the page. */
export const BACK = 'Back';
