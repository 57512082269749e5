import { dataValidator } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

export interface Landlord {
  id: string;
  /** Name of the landlord. "" until the customer has entered the name. */
  recipientName: string;
  /** Monthly rent in rupees. */
  rentAmount?: number;
  /** What is rented: "home", "office" or a text that the customer has typed. */
  paidFor?: string;
  /** Next step of the landlord's setup, for example "ADDRESS". See `nextStepOf`. */
  rentState?: string;
  /** The rent is paid either to a bank account (`accountNo` and `ifsc`) or to a UPI ID (`vpa`). */
  accountNo?: string;
  ifsc?: string;
  vpa?: string;
}

interface Landlords {
  /** Landlords who can be paid. */
  recipients: readonly Landlord[];
  /**
   * Landlords who can't be paid yet, because some of their details are missing. The name, which comes from the backend,
   * is misleading.
   */
  activeRecipients: readonly Landlord[];
  /** True if the customer has already accepted the terms of rent payments. */
  paymentConsentAccepted: boolean;
  /** True if the customer may pay rent again this month. */
  newTrxnAllowed: boolean;
  /** Highest rent that can be paid, in rupees. `recipientLimit` is the highest number of landlords. */
  amountLimit?: number;
  recipientLimit?: number;
}

const landlordsAt = (path: string, answer: unknown): Landlord[] =>
  (objectsAt(path, answer) ?? []).flatMap((record) => {
    const id = idAt('id', record);
    // Leaves out landlords without an id, because they can't be paid or edited.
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

export const landlords = createQuery({
  request: () =>
    new APIService(API_URLS.rentGetRecepients, {
      pathParams: '/',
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
