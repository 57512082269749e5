import { on, reply, type SignedInCall } from '../handlers';
import { moveOn } from '../records/application';
import type { Card } from '../records/card';
import { controlsOf, lockForPlastic } from '../records/cardControl';
import { daysFromNow } from '../records/dates';
import { delivery } from '../records/delivery';
import type { CardBody } from './card';

// Simulates the backend endpoints that activate a new card. The virtual card needs the customer's consent, the plastic
// card needs the code from its welcome kit.

/** Activates a new virtual card. Returns undefined if the request is about something else, such as locking a card. */
export function activateFirstCard({ person, body }: SignedInCall<CardBody>): Response | undefined {
  if (person.status !== 'CARD_READY' || body.cardParams.cardActions !== 'ACTIVATE') return undefined;
  const { unverifiedAccount, mustVerifySim } = person.application;
  if (unverifiedAccount) return reply(403, {});
  Object.assign(person.cards[0], { cardStatus: 'ACTIVE', cardState: 'EMBOSSED' });
  const date = daysFromNow(0);
  const statusList = ['CARD_PRINTED', 'DISPATCHED'].map((status) => ({ status, date }));
  person.delivery = delivery('DISPATCHED', { statusList });
  moveOn(person, { isCardActive: true });
  return reply(mustVerifySim ? 428 : 202, {});
}

/**
 * Returns the code that is printed in a card's welcome kit. The code ends with the last four digits of the card number.
 */
export const kitCodeOf = ({ number }: Card) => `KIT-${number.slice(-4)}`;

interface Scanned {
  cardToken: string;
  cardHolderToken: string;
  activationMode: 'QR';
  activationData: string;
}

on<Scanned>('activate_card', 'PUT', ({ person, body }) => {
  const card = person.cards.find(({ cardToken }) => cardToken === body.cardToken);
  if (!card || body.cardHolderToken !== person.cardHolderToken || body.activationMode !== 'QR')
    return reply(400, {});
  if (body.activationData !== kitCodeOf(card)) return reply(412, {});
  card.virtual = false;
  lockForPlastic(controlsOf(person, card.cardToken), false);
  return reply(202, {});
});
