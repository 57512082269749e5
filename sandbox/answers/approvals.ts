import type { PushMessage } from '../../platform/push';
import { on, reply } from '../handlers';
import { limitsOf } from '../records/cardControl';
import { book, fee } from '../records/ledger';
import { payingCard } from '../records/payingCard';
import type { Person } from '../records/person';
import { approvalMessage, type Purchase, purchase } from '../records/purchase';
import { accountOf } from '../records/sharedAccount';
import { perPerson } from '../state';

// Simulates the backend endpoints for purchases that the customer must approve in the app, and for purchases that were
// declined because they looked unusual.

interface Waiting extends Purchase {
  /** True if the customer has approved the purchase. Undefined until the customer decides. */
  result?: boolean;
}

/** Returns the purchases that the customer was asked to approve, latest last. */
export const purchasesOf = perPerson((): Waiting[] => []);

/** Adds a purchase that needs approval, without sending a push message. */
function raisePurchase(person: Person, details: Partial<Purchase> = {}): void {
  purchasesOf(person).push(purchase(details));
}

/** Details of the purchases for which a push message was created, by id. */
const askedFor = new Map<string, Partial<Purchase>>();

/** Starts a purchase that needs approval. Returns the push message for the customer's phone. */
export function askForApproval(details: Partial<Purchase>): PushMessage {
  const asked = { ...details, acsTransactionId: `acs-${1001 + askedFor.size}` };
  askedFor.set(asked.acsTransactionId, asked);
  return approvalMessage(asked);
}

/**
 * Returns the purchase with the given id. If the purchase doesn't exist, creates it, because developers can send an
 * approval message with any purchase id to the simulated phone.
 */
function purchaseNamed(
  person: Person,
  details: Pick<Purchase, 'acsTransactionId'> & Partial<Purchase>,
): Waiting {
  const find = () => purchasesOf(person).find((each) => each.acsTransactionId === details.acsTransactionId);
  if (!find()) raisePurchase(person, { ...askedFor.get(details.acsTransactionId), ...details });
  return find() as Waiting;
}

const rates: Record<string, number | undefined> = { INR: 1, USD: 85, EUR: 95, JPY: 0.55 };
const rupees = ({ amount, currency }: Purchase) => Math.round(amount * (rates[currency] ?? 1) * 100) / 100;

function limitsFor(person: Person, bought: Purchase) {
  const { token, amountLimit, transactionLimits } = limitsOf(accountOf(person));
  const isAtHome = bought.currency === 'INR';
  const { ecomLimit } =
    transactionLimits[isAtHome ? 'domesticTransactionLimits' : 'internationalTransactionLimits'];
  const price = rupees(bought);
  const [isOverAmount, isOverChannel] = [price > amountLimit, price > ecomLimit];
  const channel = isAtHome ? 'DOMESTIC_LIMIT' : 'INTERNATIONAL_LIMIT';
  const both = isOverAmount ? `AMOUNT_${channel}` : channel;
  return {
    canShowTransactionLimit: isOverAmount || isOverChannel,
    amountLimit,
    transactionLimitType: isOverChannel ? both : 'AMOUNT_LIMIT',
    transactionLimitGreaterValue: price,
    token,
  };
}

const mayPay = (person: Person, bought: Purchase) =>
  payingCard(person, {
    amount: rupees(bought),
    network: bought.cardNetwork,
    where: 'online',
    isAbroad: bought.currency !== 'INR',
  }).card !== undefined;

on(
  's2pPendingTransaction',
  'GET',
  ({ person }) => purchasesOf(person).findLast(({ result }) => result === undefined) ?? reply(404),
);

interface VelocityBody {
  transactionId: string;
  amount: number;
  currency: string;
  network: string;
}
on<VelocityBody>('s2pVelocityControls', 'POST', ({ person, body }) => {
  const { transactionId: acsTransactionId, network: cardNetwork, amount, currency } = body;
  return limitsFor(person, purchaseNamed(person, { acsTransactionId, cardNetwork, amount, currency }));
});

/** Fee for payments in a foreign currency, as a share of the amount. */
const FOREX_FEE = 0.035;

interface Approval {
  tranId: string;
  result: boolean;
  /** Only set if the customer pays this purchase in EMIs. */
  emiPlanDetails?: { tenure: number };
}
on<Approval>('s2pAuthorize', 'POST', ({ person, body: { tranId, result, emiPlanDetails } }) => {
  const bought = purchaseNamed(person, { acsTransactionId: tranId });
  if (bought.result !== undefined || (result && !mayPay(person, bought))) return reply(409);
  bought.result = result;
  if (!result) return {};
  const { merchantName: merchant, cardNetwork: network, amount: price, currencySymbol: currency } = bought;
  const amount = rupees(bought);
  const isAbroad = bought.currency !== 'INR';
  book(person, {
    transactionId: tranId,
    merchant,
    amount,
    network,
    instalments: emiPlanDetails?.tenure,
    ...(isAbroad && { forex: true, abroad: { currency, amount: price }, city: '', country: '' }),
  });
  if (isAbroad) book(person, { ...fee('Forex fee', amount * FOREX_FEE), network });
  return {};
});

/**
 * Purchase that was declined because it looked unusual. The customer can repeat the purchase after confirming it in the
 * app.
 */
const declined = {
  mcc: '5411',
  amount: '499.00',
  merchantId: 'm-1',
  merchantName: 'Annapurna Stores',
  category: 'Groceries',
  merchantLogo: '',
};

const ANSWER_WINDOW = 15 * 60_000;

/**
 * Returns the time at which the purchase was declined. If `token` begins with "old-", the purchase was declined an hour
 * ago, which is too late to confirm it.
 */
const declinedAt = (token: string) => Date.now() - (token.startsWith('old-') ? 4 * ANSWER_WINDOW : 60_000);

on('velocity_transaction', 'GET', ({ query }) => {
  const token = query.get('transactionToken');
  if (!token || !query.get('rrn')) return reply(404);
  const result = { ...declined, transactionTimeStamp: String(declinedAt(token)) };
  return { result, transactionResponse: { result } };
});
on('velocity_status', 'POST', () => ({}));
on<{ customerResponse: boolean }>('velocity_decline', 'POST', ({ body }) => ({
  result: body.customerResponse ? 'VERIFIED' : 'DENIED',
}));
