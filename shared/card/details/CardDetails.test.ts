/*
 * Runs the card list and its cards against the sandbox backend, from loading and filtering the
 * list to fetching a card number or a CVV. Before each test the setup signs in and loads the list,
 * because `getCard` only reads cards that are already stored and rejects otherwise. Some tests
 * then change the sandbox person's cards and refresh, while others pass entries straight to
 * `addCards` to control exactly what the list receives. Expected results often depend on the cards
 * that the setup has stored.
 */
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { personNamed } from '../../../sandbox/state';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { CardDetails } from './CardDetails';
import { CardDetailsAPIService } from './CardDetailsAPIService';
import { CardDetailsList } from './CardDetailsList';

/**
 * One instance is enough for all tests, because the cards are stored in a map outside the class
 * and not in the instance.
 */
const cards = new CardDetailsList();

beforeEach(async () => {
  await signInAs('asha');
  await cards.refreshCardDetailList();
});

test.each([
  [{}, '4111111111114321'],
  [{ separator: ' ' }, '4111 1111 1111 4321'],
  [{ masked: true, showOnlyLast: 6, maskingStr: 'X', separator: ' ' }, 'XXXX XXXX XX11 4321'],
  [{ masked: true }, '************4321'],
  [{ getOnlyLast: 4 }, '4321'],
])('`getCardNumber` with the format options %j returns "%s"', async (format, text) => {
  // The refresh in `beforeEach` already uses this endpoint, so only the difference between two
  // counts shows what `getCardNumber` sent.
  const asked = requests('cardStatus').length;
  const card = await cards.getCard('VISA');
  expect(await card.getCardNumber(format)).toBe(text);
  // A request for the full card number is only sent if the format needs it, because the list of cards contains the last
  // four digits.
  const needsNumber = !('getOnlyLast' in format) && !('masked' in format && !('showOnlyLast' in format));
  expect(requests('cardStatus').length - asked).toBe(needsNumber ? 1 : 0);
});

test('locking a family member’s card doesn’t change the status of the customer’s own card', async () => {
  GLOBAL_DATA.cardStatus[0] = 'ACTIVE';
  // Without the second constructor argument `isOwn` is false, so the lock changes the card object
  // but not the session. Cards from the list are created with `isOwn` set to true.
  const member = new CardDetails({ network: 'VISA', cardToken: 'ct-v' });
  expect(member.handleCardStatusChange('LOCK')).toBe('SUSPENDED');
  expect(GLOBAL_DATA.cardStatus[0]).toBe('ACTIVE');
  (await cards.getCard('RUPAY')).handleCardStatusChange('LOCK');
  expect(GLOBAL_DATA.cardStatus[0]).toBe('SUSPENDED');
});

test('reloading the list of cards updates the data of each card', () => {
  // RUPAY stays although it isn't passed, because `addCards` only deletes networks that occur in
  // its argument and were filtered out. VISA stays first, because replacing the value of an
  // existing map key keeps its position.
  cards.addCards([{ network: 'VISA', cardToken: 'ct-new', cardLevelType: 'PRIMARY' }]);
  expect(cards.getAllCardsNetworkList()).toEqual(['VISA', 'RUPAY']);
  expect(cards.getPrimaryCardDetails()?.cardToken).toBe('ct-new');
});

test('a closed card isn’t listed if the customer also has an open card', async () => {
  const [visa, rupay] = personNamed('asha').cards;
  rupay.cardState = 'CLOSED';
  await cards.refreshCardDetailList();
  expect(cards.getAllCardsNetworkList()).toEqual(['VISA']);

  // Both entries are for VISA. If the closed one weren't filtered out, it would be stored last and
  // its token would win.
  cards.addCards([visa, { ...visa, cardToken: 'ct-former', cardState: 'CLOSED' }]);
  expect(cards.getPrimaryCardDetails()?.cardToken).toBe('ct-v');
  visa.cardState = 'CLOSED';
  await cards.refreshCardDetailList();
  expect(cards.getAllCardsNetworkList()).toEqual(['VISA', 'RUPAY']);
});

test('a lost card isn’t listed if the backend also returns the card that replaces it', () => {
  const [visa, rupay] = personNamed('asha').cards;
  const lost = { ...visa, cardStatus: 'LOST' } as const;
  const tokens = () => cards.getAllCardsList().map(({ cardToken }) => cardToken);
  cards.addCards([{ ...visa, cardToken: 'ct-new', cardStatus: 'INACTIVE' }, lost, rupay]);
  expect(tokens()).toEqual(['ct-new', 'ct-r']);
  // Closed cards are removed before lost ones are compared. In the reverse order, the closed card
  // would count as a replacement for the lost one, and no VISA card would be left.
  cards.addCards([{ ...visa, cardToken: 'ct-former', cardState: 'CLOSED' }, lost, rupay]);
  expect(tokens()).toEqual(['ct-v', 'ct-r']);
});

const inSetup = { cardState: 'EMBOSSED', virtual: true } as const;
test.each([
  ['outdated', inSetup, { cardState: 'PINSET', virtual: false }],
  ['outdated, but contains a new lock', { ...inSetup, cardStatus: 'SUSPENDED' }, { cardStatus: 'SUSPENDED' }],
  ['new, because the bank has replaced the card', { ...inSetup, cardToken: 'ct-new' }, inSetup],
  ['new, because the bank has closed the card', { cardState: 'CLOSED' }, { cardState: 'CLOSED' }],
] as const)(
  'an activated card with a PIN only changes if the backend’s data is newer (the list is %s)',
  (_, change, expected) => {
    // The entry is merged with the stored card only if both tokens match, which is why the row
    // with "ct-new" keeps its setup values.
    cards.addCards([{ ...personNamed('asha').cards[0], ...change }]);
    expect(cards.getPrimaryCardDetails()).toMatchObject(expected);
  },
);

test('the app recognises the network of a card even if the backend returns the name in lower case', async () => {
  const [visa] = personNamed('asha').cards;
  const cardDetailsList = [{ ...visa, network: 'visa', cardStatus: 'suspended' }];
  mockNextResponse({ key: 'cardStatus', status: 200, body: { cardDetailsList } });
  await cards.refreshCardDetailList();
  expect(await cards.getCard('VISA')).toMatchObject({ network: 'VISA', cardStatus: 'SUSPENDED' });
});

test('if the customer looks at the CVV of their card twice, the app fetches the CVV only once', async () => {
  const card = await cards.getCard('VISA');
  // This call fails before a request is sent, so it doesn't add to the count below.
  await expect(card.getCvvNumber()).rejects.toThrow('CardHolderToken does not provided');
  expect(await card.getCvvNumber({ cardHolderToken: 'ch-1' })).toBe('123');
  expect(await card.getCvvNumber({ cardHolderToken: 'ch-1' })).toBe('123');
  expect(requests('retrieveCardCvv')).toHaveLength(1);
});

test.each([
  [{}, 'CVV not present in the response for ct'],
  [{ cvv: '12' }, 'Invalid CVV type or length for ct'],
  [{ cvv: 123 }, 'Invalid CVV type or length for ct'],
])('if the response with the CVV is %j, the CVV request fails with the error "%s"', (answer, message) => {
  expect(() => CardDetailsAPIService.cvvValidator('ct')(answer)).toThrow(message);
});
