import { dataValidator } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** To whom rent is paid. */
export interface Landlord {
  id: string;
  /** "" until somebody has entered it. */
  recipientName: string;
  /** Rupees a month. */
  rentAmount?: number;
  /** "home", "office", or the customer's own words. */
  paidFor?: string;
  /** How far the set-up has come. */
  rentState?: string;
  /** The rent goes to a bank account, or to a UPI ID. */
  accountNo?: string;
  ifsc?: string;
  vpa?: string;
}

interface Landlords {
  /** They have been paid before, or can be. */
  recipients: readonly Landlord[];
  /** Their set-up isn't finished. */
  activeRecipients: readonly Landlord[];
  /** Whether the customer has agreed to the terms of such payments once. */
  paymentConsentAccepted: boolean;
  /** Whether another rent can be paid this month. */
  newTrxnAllowed: boolean;
  /** The largest rent, in rupees. */
  amountLimit?: number;
  recipientLimit?: number;
}

const landlordsAt = (path: string, answer: unknown): Landlord[] =>
  (objectsAt(path, answer) ?? []).flatMap((record) => {
    const id = idAt('id', record);
    // Nothing can be done for one without it.
    if (!id) return [];
    return {
      id,
      recipientName: stringAt('recipientName', record) ?? '',
      rentAmount: amountAt('rentAmount', record),
      paidFor: stringAt('paidFor', record),
      rentState: stringAt('rentState', record),
      accountNo: idAt('accountNo', record),
      ifsc: stringAt('ifsc', record),
      vpa: stringAt('vpa', record),
    };
  });

/** The customer's landlords, and what may be paid to them. */
export const landlords = createQuery({
  request: () =>
    new APIService(API_URLS.rentGetRecepients, {
      queryParams: { service: 'RENT' },
      validator: (answer): Landlords => ({
        recipients: landlordsAt('recipients', dataValidator(answer)),
        activeRecipients: landlordsAt('activeRecipients', answer),
        paymentConsentAccepted: booleanAt('paymentConsentAccepted', answer) === true,
        newTrxnAllowed: booleanAt('newTrxnAllowed', answer) === true,
        amountLimit: amountAt('amountLimit', answer),
        recipientLimit: numberAt('recipientLimit', answer),
      }),
    }).sendRequest(),
});

export const findLandlord = (
  { recipients, activeRecipients }: Pick<Landlords, 'recipients' | 'activeRecipients'>,
  id: string,
): Landlord | undefined => [...recipients, ...activeRecipients].find((landlord) => landlord.id === id);
