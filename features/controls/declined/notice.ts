import { createQuorvelError } from '../../../core/errors/errorFactory';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { CardDetails } from '../../../shared/card/details/CardDetails';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { DeclinedPurchase } from '../../../shared/controls/DeclinedPurchase';
import type { Domain } from '../../../shared/controls/limits';

/** Declined payment, as the push notification contains it. The data isn't validated. */
export interface DeclinedTransaction {
  declineReason?: unknown;
  currency?: unknown;
  amount?: unknown;
  merchant?: unknown;
  /** Network of the card that the customer paid with. If it is missing, the primary card is assumed. */
  cardNetwork?: unknown;
}

export interface Notice {
  domain: Domain;
  declineReason: string;
  currency: string;
  amount: string;
  merchant: string;
  network?: CardNetwork;
}

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? `${value}` : '');

/** Throws if the decline reason is unknown. */
export function readNotice(transaction: DeclinedTransaction): Notice {
  const declineReason = textOf(transaction.declineReason);
  const { cardNetwork } = transaction;
  return {
    domain: DeclinedPurchase.getDomain(declineReason),
    declineReason,
    currency: textOf(transaction.currency),
    amount: textOf(transaction.amount),
    merchant: textOf(transaction.merchant),
    network: CardDetails.isValidNetwork(cardNetwork)
      ? cardNetwork
      : new CardDetailsList().getPrimaryCardDetails()?.network,
  };
}

export async function cardOf({ network }: Notice): Promise<CardDetails> {
  if (network) return new CardDetailsList().getCard(network);
  throw createQuorvelError('There is no card');
}
