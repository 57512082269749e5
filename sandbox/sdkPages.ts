import type { PartnerPage } from './partnerPage';

/** Row of a list on a page of the payment SDK, such as a payment or a bank account. */
export interface SdkRow {
  name: string;
  details: string;
  /** Formatted amount, such as "₹ 250". */
  amount?: string;
}

/** Page that the payment SDK shows to the customer. Its texts and buttons come from the payment provider. */
export interface SdkPage extends Pick<PartnerPage<unknown>, 'blueButtons'> {
  title: string;
  text?: string;
  rows?: readonly SdkRow[];
  /** Labels of the buttons. `sortChoices` in `partnerPage.ts` explains their order. */
  choices: readonly string[];
}

/** Value that the payment provider receives instead of a button's label if the customer presses the back button. */
export const BACK = 'Back';
