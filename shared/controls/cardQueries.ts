import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { createQuery } from '../../core/requests/createQuery';
import { isAddOnHolder } from '../../core/session/cardHolder';
import { multiChangeState } from '../../core/stores/changeState';
import { CardDetailsList, listedCards } from '../card/details/CardDetailsList';
import { cardChanges } from '../card/details/cardChanges';
import { balances } from '../cardBill/balances';
import { familyList } from '../family/familyList';
import { CardControls, type ControlRecord, controlsOfCard } from './CardControls';
import { ControlsApiService } from './ControlsApiService';
import { getLimits } from './limitRequests';

const { limitsValidator: validator, velocityFormatter: formatter } = ControlsApiService;

/** Limits for a single payment. The main card holder sets these limits for all cards of the family. */
export const limits = createQuery({
  async request() {
    // Also fetches the balances, because they contain the credit limit. No limit for payments can be higher than the
    // credit limit.
    const [answer] = await Promise.all([getLimits({ validator, formatter }), balances.fetchIfNeeded()]);
    return answer;
  },
});

export const dailyLimits = createQuery({
  request: () =>
    getLimits({
      validator,
      formatter,
      queryParams: { velocityWindow: 'DAY' },
      tokenKeyName: 'velocityDailyToken',
    }),
});

/** Setting that lets the customer spend slightly more than the credit limit. */
export const overLimit = createQuery({ request: CardControls.getOverLimitControls });

const controlsOf = (network: CardNetwork) =>
  createQuery({
    async request() {
      // Loads the family list for a family member, because texts about a lock contain the name of the main card holder.
      // The home page doesn't load this list for family members.
      if (isAddOnHolder()) familyList.fetchIfNeeded();
      const card = await new CardDetailsList().getCard(network);
      const controls = await controlsOfCard(card).getCardControls({
        validator: CardControls.cardControlsValidator,
      });
      // This cast is safe, because the validator returns `controls` as a `ControlRecord`.
      return controls as ControlRecord;
    },
  });

export const cardControls: Readonly<Record<CardNetwork, ReturnType<typeof controlsOf>>> = {
  VISA: controlsOf('VISA'),
  MASTER_CARD: controlsOf('MASTER_CARD'),
  RUPAY: controlsOf('RUPAY'),
};

cardChanges.addListener('controls', (change) => {
  if (!change) return;
  const { network, controls } = change;
  if (controls) cardControls[network].updateData((known) => multiChangeState(known, controls));
  else cardControls[network].invalidate();
});

cardChanges.addListener('activated', (network) => network && cardControls[network].invalidate());

cardChanges.addListener('limits', (change) => {
  const { transactionLimits, ...whole } = change ?? {};
  limits.updateData((known) => multiChangeState({ ...known, ...whole }, transactionLimits ?? {}));
});

cardChanges.addListener('overLimit', (allowOverLimit) => {
  if (allowOverLimit !== undefined) overLimit.updateData((known) => ({ ...known, allowOverLimit }));
});

export function readAllControls(): void {
  for (const network of new CardDetailsList().getAllCardsNetworkList()) cardControls[network].fetchIfNeeded();
}

type AnyQuery = Pick<typeof limits, 'invalidate' | 'fetchIfNeeded'>;

/**
 * Refetches queries, because the bank or another phone may have changed the data. The cached data stays visible
 * meanwhile.
 */
export async function refetch(...queries: readonly AnyQuery[]): Promise<void> {
  for (const query of queries) query.invalidate();
  await Promise.all(queries.map((query) => query.fetchIfNeeded()));
}

/** Refetches the cards and the limits. The card controls are only refetched if they were loaded before. */
export function readAllAgain(): Promise<void> {
  const seen = [overLimit, ...Object.values(cardControls)].filter((query) => query.getData());
  // Family members can't see the limits.
  return refetch(listedCards, ...seen, ...(isAddOnHolder() ? [] : [limits]));
}
