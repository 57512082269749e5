import { getMoney } from '../../ui/money/getMoney';
import type { Card } from './card';
import { controlsOf, limitsOf } from './cardControl';
import { availableOf } from './ledger';
import type { Person } from './person';
import { accountOf, shareOf } from './sharedAccount';

/** Purchase or transfer that the customer wants to pay by card. */
interface Payment {
  /** Amount in rupees. */
  amount: number;
  /** Network of the card to pay with, such as "VISA". Undefined if the customer can pay with any card. */
  network?: string;
  /** Place of the payment. Undefined for loans, because usage controls and payment limits don't apply to loans. */
  where?: 'online' | 'in stores' | 'by UPI';
  isAbroad?: boolean;
}

type Answer = { card: Card; refusal?: undefined } | { card?: undefined; refusal: string };

/**
 * Returns the card that can make this payment. If no card can, returns the reason as a text for the customer. Call this
 * function before every card payment.
 */
export function payingCard(person: Person, payment: Payment): Answer {
  const { amount, network } = payment;
  const cards = person.cards.filter(
    (card) => card.cardStatus !== 'NOT_CREATED' && (!network || card.network === network),
  );
  const hindrances = cards.map((card) => hindranceOf(person, card, payment));
  const card = cards[hindrances.indexOf(undefined)];
  if (!card) return { refusal: hindrances[0] ?? 'You have no card to pay with yet.' };
  if (amount > availableOf(person)) return { refusal: 'This is more than your available limit.' };
  return { card };
}

function hindranceOf(person: Person, card: Card, payment: Payment): string | undefined {
  const { cardStatus, cardState, cardToken } = card;
  if (cardState === 'CLOSED') return 'Your card is closed.';
  if (cardStatus === 'SUSPENDED') return 'Your card is locked. Unlock it in the app and try again.';
  if (cardStatus === 'INACTIVE') return 'Your card isn’t active yet. Activate it in the app and try again.';
  if (cardStatus !== 'ACTIVE') return 'Your card is blocked. You can no longer use it.';
  const { where, isAbroad } = payment;
  const flags = controlsOf(person, cardToken).controls[isAbroad ? 'international' : 'domestic'];
  if (flags.debitLockedByParent) return `${holderOf(person)} has locked your card.`;
  return where && (switchedOff(person, card, payment) ?? aboveLimit(person, payment));
}

const holderOf = (person: Person) => shareOf(person)?.holder.firstName ?? 'The primary card holder';

function switchedOff(person: Person, card: Card, { where, isAbroad }: Payment): string | undefined {
  // Customers can't switch off UPI payments in the card's usage controls.
  if (where === 'by UPI') return undefined;
  const { domestic, international } = controlsOf(person, card.cardToken).controls;
  const flags = isAbroad ? international : domestic;
  const isOnline = where === 'online';
  const payments = `payments ${where}${isAbroad ? ' abroad' : ''}`;
  if (isOnline ? flags.ecomLocked : flags.posLocked)
    return card.virtual && !isOnline
      ? 'You can pay in stores after you activate your plastic card.'
      : `Your card can’t be used for ${payments}.`;
  if (isOnline ? flags.ecomLockedByParent : flags.posLockedByParent)
    return `${holderOf(person)} has locked ${payments} for your card.`;
  if (!(isOnline ? flags.allowEcom : flags.allowPOS))
    return `You have deactivated ${payments}. Activate them in the app and try again.`;
}

function aboveLimit(person: Person, { amount, where, isAbroad }: Payment): string | undefined {
  const { amountLimit, transactionLimits } = limitsOf(accountOf(person));
  const { ecomLimit, posLimit } =
    transactionLimits[isAbroad ? 'internationalTransactionLimits' : 'domesticTransactionLimits'];
  const own = { online: ecomLimit, 'in stores': posLimit, 'by UPI': amountLimit };
  const most = Math.min(amountLimit, own[where ?? 'by UPI']);
  return amount > most ? `This is above your card’s limit of ${getMoney(most)} for one payment.` : undefined;
}
