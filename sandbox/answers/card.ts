/*
 * Finds a card in the person's list and reads it or changes its status in place. Creating and
 * activating first go through the helpers for the first card, and the shared `change` function
 * runs only if these return null or undefined. The token of the card comes from the tail of the
 * request's path.
 */
import { on, reply, type SignedInCall } from '../handlers';
import { activateFirstCard } from './activation';
import { createFirstCard, firstCardToken } from './firstCard';

// Simulates the backend endpoints for the customer's cards, for example to lock a card.

export interface CardBody {
  cardParams: { cardActions: string };
}

on('customerProfile', 'GET', ({ person }) => ({
  customerNo: person.customerNo,
  firstName: person.firstName,
  lastName: person.lastName,
  mobileNo: person.mobile,
  email: person.email,
  status: person.status,
  appDashboardState: person.status === 'CARD_HOLDER' ? 3 : 0,
}));

on('retrieveCardCvv', 'GET', ({ person, tail }) => {
  // Both tokens have to match, so a card token combined with another person's holder token gets
  // status 400.
  const card = person.cards.find((each) => tail === `${each.cardToken}/${person.cardHolderToken}`);
  return card ? { cvv: card.cvv } : reply(400);
});

on('cardProductDetails', 'GET', ({ headers }) => ({
  cardProductToken: `cpt-${headers.get('network-mode')}`,
}));
on('retrieveCreateCardToken', 'GET', ({ person, headers }) => {
  const card = person.cards.find((each) => each.network === headers.get('network-mode'));
  // A card that already exists for the requested network takes precedence over the token for a
  // first card.
  const createCardToken = card?.cardToken ?? firstCardToken(person);
  return createCardToken ? { createCardToken } : reply(404);
});

/**
 * Takes the token from the part of the tail before the first slash, so `abc/create` and `abc` lead
 * to the same card. Callers choose the status for success.
 */
function change(call: SignedInCall<CardBody>, status: number) {
  const token = call.tail.split('/')[0];
  const card = call.person.cards.find((each) => each.cardToken === token);
  if (!card) return reply(404);
  const changes = { ACTIVATE: 'ACTIVE', UNLOCK: 'ACTIVE', LOCK: 'SUSPENDED', BLOCK: 'LOST' } as const;
  const action = call.body.cardParams.cardActions;
  // An action that isn't in the table leaves the card's status as it is.
  if (Object.hasOwn(changes, action)) card.cardStatus = changes[action as keyof typeof changes];
  return reply(status, {});
}

on<CardBody>('createCard', 'PUT', (call) => createFirstCard(call) ?? change(call, 201));
on<CardBody>('update_card_details', 'PUT', (call) => activateFirstCard(call) ?? change(call, 202));
on<CardBody>('lockUnlockCard', 'PUT', (call) => change(call, 202));
/** The app uses this endpoint to create and to lock additional cards ("floater cards"), such as the RuPay card. */
on<CardBody>('retrieveCard', 'PUT', (call) => change(call, call.tail.endsWith('/create') ? 201 : 202));

on('keepCardActive', 'POST', () => ({}));
