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
  /** None for the customer's own card, which is proved like a debit card. */
  method: PinSetMethod | null;
  /** As the fields show it: "XXXX XXXX XX12 3456". */
  details: Readonly<Record<'cardNumber' | 'expiry' | 'aadhaar', { value: string }>>;
}

const digits = ({ value }: { value: string }) => value.replace(/\D/g, '');

/** What the SDK needs to set the UPI PIN of an account. */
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

/** The customer's own RuPay card, as it is shown when its UPI PIN is set. */
export async function getRupayQuorvel() {
  const card = await new CardDetailsList().getCard(CardDetails.Networks.RUPAY);
  // Asking for the number also brings the card's expiry.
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
