import { needed } from '../../../core/errors/basicValidators';
import { flagAt, idAt, recordAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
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
  const offer = recordAt('offer', answer);
  const figure = (key: string) => amountAt(key, offer) || null;
  return {
    approvedOffer,
    offerId: idAt('offerId', offer) ?? null,
    fdAmount: figure('fdAmount'),
    fdInterestRate: figure('fdInterestRate'),
    bankName: textAt('bankName', offer) ?? null,
    tenureYears: figure('tenureYears'),
    fdAmountConfirmed: flagAt('fdAmountConfirmed', offer) ?? false,
  };
}

/** A refusal rejects with the company's own message, which the error page can report: `data.message`. */
export async function readCreditOffer(): Promise<CreditOffer> {
  const holder = needed(GLOBAL_DATA.cardHolderToken ?? undefined, 'card holder');
  return needed(creditOfferIn(await readCardOffer(holder, asRecord)), 'offer');
}

/** The session speaks of this offer from now on. */
export function keepCreditOffer(offer: CreditOffer): void {
  const { approvedOffer, offerId, fdAmount, fdInterestRate, bankName, tenureYears } = offer;
  GLOBAL_DATA.cardLimit[0] = approvedOffer;
  GLOBAL_DATA.offerId[0] = offerId;
  GLOBAL_DATA.fdAmount[0] = fdAmount;
  Object.assign(GLOBAL_DATA, { fdInterestRate, bankName, tenureYears });
}
