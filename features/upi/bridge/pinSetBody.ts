import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { checkForKey, recordAt, textAt } from '../../../core/helpers/lookups';
import { CardDetails } from '../../card/details/CardDetails';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { formatCardNumber } from '../../card/details/formatCardNumber';
import { type PinSetMethod, pinSetMethods } from './upiEnums';

const fail = (message: string) => createQuorvelUPIError(message, errorNames.LogicFailed);

/** The texts at the paths, each under its path's last name; fails with the names of those that are missing. */
function textsAt<Path extends string>(paths: readonly Path[], record: unknown): Record<Path, string> {
  const found = paths.map((path) => [path, textAt(path, record)] as const);
  const missing = found.filter(([, text]) => text === undefined).map(([path]) => path.split('.')[0]);
  if (missing.length > 0) throw fail(`${missing.join(', ')} missing for setting the UPI PIN`);
  return Object.fromEntries(found) as Record<Path, string>; // None is missing.
}

/** Some lists nest the account once more. */
const accountIn = (entry: unknown) => recordAt('account', entry) ?? entry;
const digits = (text: string) => text.replace(/\D/g, '');

/** What the SDK needs to set the UPI PIN of the account that was chosen. */
export function getRequestBodyForPinSet(record: unknown): Record<string, string | boolean> {
  const details = recordAt('selectedAccountDetails', record);
  const selected = recordAt('selectedAccount', details);
  if (!selected) throw fail('selectedAccount not found');

  const isOwnCard = selected.type === 'QUORVEL';
  const chosen = isOwnCard
    ? checkForKey('quorvelAccount', details, true)
    : checkForKey(String(selected.index), checkForKey('otherAccounts', details, true), true);
  const account = { ...recordAt('', accountIn(chosen)), cVpa: textAt('cVpa', record) };
  const { referenceId, cVpa } = textsAt(['referenceId', 'cVpa'], account);
  const body = { accountReferenceId: referenceId, customerVpa: cVpa };
  if (isOwnCard) return { ...body, ...textsAt(['card', 'expiry'], chosen) };

  const method = textAt('selectedPinSetMethod', details) as PinSetMethod | undefined;
  if (!method || !Object.hasOwn(pinSetMethods, method)) throw fail('selectedPinSetMethod not found');
  const entered = recordAt('otherAccountDetails', details);
  if (method === pinSetMethods.AADHAAR) {
    const { 'aadhaar.value': aadhaar } = textsAt(['aadhaar.value'], entered);
    return { ...body, aadhaarNo: digits(aadhaar), aadhaarConsent: 'true', getCardDetailsInCL: false };
  }
  const typed = textsAt(['cardNumber.value', 'expiry.value'], entered);
  return { ...body, card: digits(typed['cardNumber.value']), expiry: digits(typed['expiry.value']) };
}

/** The customer's own RuPay card, as it is shown and as it is sent when its UPI PIN is set. */
export async function getRupayQuorvel() {
  const card = await new CardDetailsList().getCard(CardDetails.Networks.RUPAY);
  // Asking for the number also brings the card's expiry.
  const number = await card.getCardNumber({ masked: false });
  const expiry = (separator: string) => card.getExpiryDateStr({ separator });
  return {
    maskedCardNumber: formatCardNumber(number, {
      masked: true,
      maskingStr: 'X',
      showOnlyLast: 6,
      separator: ' ',
    }),
    expiryStr: expiry(' / '),
    card: number.slice(-6),
    expiry: expiry(''),
  };
}
