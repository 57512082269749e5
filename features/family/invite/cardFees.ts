/*
 * Loads the joining fees of the add-on card types and turns a fee into the text for the customer.
 * The raw answer is reduced to the two known codes, and the validator runs on that result, so
 * callers don't see other entries.
 */
import { required } from '../../../core/errors/basicValidators';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { getMoney } from '../../../ui/money/getMoney';
import type { FamilyCardType } from '../FamilyInviteState';

/** Joining fee of each card type, in rupees. Card types that the family member can't get are missing. */
export type CardFees = Partial<Record<FamilyCardType, { joiningFee: number | undefined }>>;

function feesIn(answer: unknown): CardFees | undefined {
  const fees: CardFees = {};
  for (const entry of objectsAt('feeDetails', answer) ?? []) {
    const code = stringAt('logoShortCode', entry);
    // Other codes are skipped, and if a code comes twice, the last entry wins. A missing fee is
    // kept as undefined, so the card type itself stays available.
    if (code === 'FP' || code === 'FM') fees[code] = { joiningFee: amountAt('joiningFee', entry) };
  }
  // An answer with only unknown codes gives undefined, which `required` turns into a failed query
  // instead of an empty set of fees.
  return fees.FP || fees.FM ? fees : undefined;
}

export const cardFees = createQuery({
  request: () =>
    new APIService(API_URLS.familyCardType, {
      queryParams: { isReplacement: false, logoType: 'ADDON' },
      validator: (answer) => required(feesIn(answer), 'feeDetails'),
    }).sendRequest(),
});

/**
 * Keeps a card type without an entry apart from an unknown fee, which gives an empty text, and
 * from a fee of 0. For example, 0 gives 'No joining fee' and 1500 gives '₹ 1,500.00 joining fee'.
 */
export function feeText(fee: CardFees[FamilyCardType]): string {
  if (!fee) return 'You can’t choose this card now';
  const { joiningFee } = fee;
  if (joiningFee === undefined) return '';
  return joiningFee === 0 ? 'No joining fee' : `${getMoney(joiningFee)} joining fee`;
}
