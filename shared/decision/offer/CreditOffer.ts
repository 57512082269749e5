import { required } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { createQuery } from '../../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { asRecord } from '../../launch/router/answers';
import { readCardOffer } from '../cardOffer';
import { limitOf } from '../limitOf';

/** The bank's offer to a card holder to be. What stands behind a secured card is absent from all others. */
export interface CreditOffer {
  /** The credit limit. */
  approvedOffer: number;
  offerId: string | null;
  fdAmount: number | null;
  /** Percent a year. */
  fdInterestRate: number | null;
  bankName: string | null;
  tenureYears: number | null;
  /** The applicant has chosen the deposit. */
  fdAmountConfirmed: boolean;
}

/** Undefined where the answer names no limit: then it is no offer. */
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
 * What the bank offers to the card holder to be. A refusal rejects with the backend's own message, which the error page
 * can report: `data.message`.
 */
export const creditOffer = createQuery<CreditOffer>({
  async request() {
    const holder = required(GLOBAL_DATA.cardHolderToken ?? undefined, 'card holder');
    return required(creditOfferIn(await readCardOffer(holder, asRecord)), 'offer');
  },
});

/** The deposit is another one now. The page that needs it next asks the backend. */
export const forgetDeposit = () => creditOffer.updateData((offer) => ({ ...offer, fdAmount: null }));
