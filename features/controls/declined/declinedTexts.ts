import type { DeclinedPurchase } from '../../../shared/controls/DeclinedPurchase';
import type { Domain } from '../../../shared/controls/limits';

/** Type of settings that the customer can change so that the next payment succeeds. */
export type Remedy = 'CONTROLS' | 'LIMITS';

export const screenTypes: Readonly<Record<keyof typeof DeclinedPurchase.declinedReasons, Remedy>> = {
  DOM_ECOM_DISABLED: 'CONTROLS',
  DOM_LIMIT_EXCEEDED: 'LIMITS',
  INTER_ECOM_DISABLED: 'CONTROLS',
  INTER_LIMIT_EXCEEDED: 'LIMITS',
};

export const savedTexts: Readonly<Record<Remedy, (domain: Domain) => string>> = {
  CONTROLS: (domain) => `Your card controls for ${domain} payments are saved`,
  LIMITS: (domain) => `Your limits for ${domain} payments are saved`,
};

interface LimitTexts {
  modalHeader: string;
  modalSubHeader: string;
  /** Additional text for limits that have the same name as another limit. */
  note?: string;
}

const ofEachPayment = (kind: string) => `This limit will be applicable for each ${kind}.`;

/** Texts of the sheet in which the customer changes a limit, by limit id. */
export const modalLimitUiData: Readonly<Record<string, LimitTexts | undefined>> = {
  amountLimit: {
    modalHeader: 'Set Per Transaction Limit',
    modalSubHeader: 'Per transaction limit will apply to all types of transactions.',
  },
  ecomLimit: {
    modalHeader: 'Set the limit for online payments',
    modalSubHeader: ofEachPayment('online payment'),
  },
  ecomCofLimit: {
    modalHeader: 'Set the limit for saved card payments',
    modalSubHeader: ofEachPayment('online payment with your saved card'),
    note: 'For payments with your saved card',
  },
  posLimit: {
    modalHeader: 'Set the limit for card payments in stores',
    modalSubHeader: ofEachPayment('card payment in a store'),
  },
  contactlessLimit: {
    modalHeader: 'Set the limit for contactless payments',
    modalSubHeader: ofEachPayment('contactless payment'),
  },
};
