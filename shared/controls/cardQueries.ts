import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { createQuery } from '../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { multiChangeState } from '../../core/stores/changeState';
import { CardDetailsList, listedCards } from '../card/details/CardDetailsList';
import { cardChanges } from '../card/details/cardChanges';
import { familyList } from '../family/familyList';
import { balances } from '../repayment/balances';
import { CardControls, type ControlRecord, controlsOfCard } from './CardControls';
import { ControlsApiService } from './ControlsApiService';
import { getLimits } from './limitRequests';

const { limitsValidator: validator, velocityFormatter: formatter } = ControlsApiService;

/** How much one payment may be. The limits are the primary card holder's, and count for all cards. */
export const limits = createQuery({
  async request() {
    // None can go above the credit limit.
    const [answer] = await Promise.all([getLimits({ validator, formatter }), balances.fetchIfNeeded()]);
    return answer;
  },
});

/** How much may be paid in a day. */
export const dailyLimits = createQuery({
  request: () =>
    getLimits({
      validator,
      formatter,
      queryParams: { velocityWindow: 'DAY' },
      tokenKeyName: 'velocityDailyToken',
    }),
});

/** Whether purchases a little over the credit limit are approved. */
export const overLimit = createQuery({ request: CardControls.getOverLimitControls });

const controlsOf = (network: CardNetwork) =>
  createQuery({
    async request() {
      // The list names who can take a parental lock off. Home reads it for primary card holders only.
      if (GLOBAL_DATA.relationshipLevel === 1) familyList.fetchIfNeeded();
      const card = await new CardDetailsList().getCard(network);
      const controls = await controlsOfCard(card).getCardControls({
        validator: CardControls.cardControlsValidator,
      });
      return controls as ControlRecord; // The validator names what it answers.
    },
  });

/** What each card may do. */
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

/** What each of the customer's cards may do, unless it is known. */
export function readAllControls(): void {
  for (const network of new CardDetailsList().getAllCardsNetworkList()) cardControls[network].fetchIfNeeded();
}

type AnyQuery = Pick<typeof limits, 'invalidate' | 'fetchIfNeeded'>;

/** Another phone or the bank may have changed what is known: it shows, and is read again. */
export async function refetch(...queries: readonly AnyQuery[]): Promise<void> {
  for (const query of queries) query.invalidate();
  await Promise.all(queries.map((query) => query.fetchIfNeeded()));
}

/** The same for everything that a customer can have seen of the controls. */
export function readAllAgain(): Promise<void> {
  const seen = [overLimit, ...Object.values(cardControls)].filter((query) => query.getData());
  // An add-on member has no limits to see.
  const isMember = GLOBAL_DATA.relationshipLevel === 1;
  return refetch(listedCards, ...seen, ...(isMember ? [] : [limits]));
}
