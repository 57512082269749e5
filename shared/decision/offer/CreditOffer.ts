import { required } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { createQuery } from '../../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { asRecord } from '../../launch/router/answers';
import { readCardOffer } from '../cardOffer';
import { limitOf } from '../limitOf';

/** The bank's offer for an applicant. The fields about the fixed deposit are null for cards without a deposit. */
export interface CreditOffer {
  approvedOffer: number;
  offerId: string | null;
  fdAmount: number | null;
  /** Interest rate of the deposit, in percent per year. */
  fdInterestRate: number | null;
  bankName: string | null;
  tenureYears: number | null;
  /** True if the applicant has chosen the amount of the deposit. */
  fdAmountConfirmed: boolean;
}

/** Parses the offer. Returns undefined if the response contains no valid credit limit. */
export function creditOfferIn(answer: unknown): CreditOffer | undefined {
  const approvedOffer = limitOf(answer, 'offer.approvedOffer');
  if (approvedOffer === undefined) return undefined;
  const offer = objectAt('offer', answer);
  const figure = (key: string) => amountAt(key, offer) || null;
  return {
    approvedOffer,
    offerId: idAt('offerId', offer) ?? null,
    fdAmount: figure('fdAmount'),
    fdInterestRate: figure('fdInterestRate'),
    bankName: stringAt('bankName', offer) ?? null,
    tenureYears: figure('tenureYears'),
    fdAmountConfirmed: booleanAt('fdAmountConfirmed', offer) ?? false,
  };
}

/**
 * The bank's offer for the applicant. If the backend refuses, the query rejects with the backend's error, so that the
 * error page can show its message.
 */
export const creditOffer = createQuery<CreditOffer>({
  async request() {
    const holder = required(GLOBAL_DATA.cardHolderToken ?? undefined, 'card holder');
    return required(creditOfferIn(await readCardOffer(holder, asRecord)), 'offer');
  },
});

/**
 * Removes the deposit amount from the cached offer after the applicant has changed the amount. The next page that needs
 * the amount fetches it.
 */
export const forgetDeposit = () => creditOffer.updateData((offer) => ({ ...offer, fdAmount: null }));
