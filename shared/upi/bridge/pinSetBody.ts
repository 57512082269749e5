import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { CardDetails } from '../../card/details/CardDetails';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { formatCardNumber } from '../../card/details/formatCardNumber';
import { type PinSetMethod, pinSetMethods } from './upiEnums';
import type { PinSetBody } from './upiRunners';

interface PinProof {
  accountReferenceId?: string;
  customerVpa?: string;
  /**
   * How the customer verifies the account. Null for the customer's Quorvel card, which is verified like a debit card.
   */
  method: PinSetMethod | null;
  /** Texts of the input fields, including masks and spaces, for example "XXXX XXXX XX12 3456". */
  details: Readonly<Record<'cardNumber' | 'expiry' | 'aadhaar', { value: string }>>;
}

const digits = ({ value }: { value: string }) => value.replace(/\D/g, '');

export function getRequestBodyForPinSet({
  accountReferenceId,
  customerVpa,
  method,
  details,
}: PinProof): PinSetBody {
  if (!accountReferenceId || !customerVpa)
    throw createQuorvelUPIError('The account or its UPI ID is missing', errorNames.LogicFailed);
  const account = { accountReferenceId, customerVpa };
  if (method !== pinSetMethods.AADHAAR)
    return { ...account, card: digits(details.cardNumber), expiry: digits(details.expiry) };
  return {
    ...account,
    aadhaarNo: digits(details.aadhaar),
    aadhaarConsent: 'true',
    getCardDetailsInCL: false,
  };
}

/**
 * Returns the masked number and the expiry date of the customer's RuPay card, for the page where the customer sets a
 * UPI PIN for this card.
 */
export async function getRupayQuorvel() {
  const card = await new CardDetailsList().getCard(CardDetails.Networks.RUPAY);
  // Call `getCardNumber` before `getExpiryDateStr`, because `getCardNumber` also loads the expiry date.
  const number = await card.getCardNumber({ masked: false });
  return {
    maskedCardNumber: formatCardNumber(number, {
      masked: true,
      maskingStr: 'X',
      showOnlyLast: 6,
      separator: ' ',
    }),
    expiryStr: card.getExpiryDateStr({ separator: ' / ' }),
  };
}
