import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { personNamed } from '../../../sandbox/state';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { CardDetails } from './CardDetails';
import { CardDetailsAPIService } from './CardDetailsAPIService';
import { CardDetailsList } from './CardDetailsList';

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
])('the card number in the format %j is %s', async (format, text) => {
  const asked = requests('cardStatus').length;
  const card = await cards.getCard('VISA');
  expect(await card.getCardNumber(format)).toBe(text);
  // The full number is only requested if the format needs it, because lists show just the last digits.
  const needsNumber = !('getOnlyLast' in format) && !('masked' in format && !('showOnlyLast' in format));
  expect(requests('cardStatus').length - asked).toBe(needsNumber ? 1 : 0);
});

test('a lock only changes the session’s card status for the customer’s own card', async () => {
  GLOBAL_DATA.cardStatus[0] = 'ACTIVE';
  const member = new CardDetails({ network: 'VISA', cardToken: 'ct-v' });
  expect(member.handleCardStatusChange('LOCK')).toBe('SUSPENDED');
  expect(GLOBAL_DATA.cardStatus[0]).toBe('ACTIVE');
  (await cards.getCard('RUPAY')).handleCardStatusChange('LOCK');
  expect(GLOBAL_DATA.cardStatus[0]).toBe('SUSPENDED');
});

test('cards that are loaded again replace the previous ones', () => {
  cards.addCards([{ network: 'VISA', cardToken: 'ct-new', cardLevelType: 'PRIMARY' }]);
  expect(cards.getAllCardsNetworkList()).toEqual(['VISA', 'RUPAY']);
  expect(cards.getPrimaryCardDetails()?.cardToken).toBe('ct-new');
});

test('a closed card is removed if the customer has an open one, in any order', async () => {
  const [visa, rupay] = personNamed('asha').cards;
  rupay.cardState = 'CLOSED';
  await cards.refreshCardDetailList();
  expect(cards.getAllCardsNetworkList()).toEqual(['VISA']);

  cards.addCards([visa, { ...visa, cardToken: 'ct-former', cardState: 'CLOSED' }]);
  expect(cards.getPrimaryCardDetails()?.cardToken).toBe('ct-v');
  visa.cardState = 'CLOSED';
  await cards.refreshCardDetailList();
  expect(cards.getAllCardsNetworkList()).toEqual(['VISA', 'RUPAY']);
});

test('the network and the status of a card are recognized in lower and upper case', async () => {
  const [visa] = personNamed('asha').cards;
  const cardDetailsList = [{ ...visa, network: 'visa', cardStatus: 'suspended' }];
  mockNextResponse({ key: 'cardStatus', status: 200, body: { cardDetailsList } });
  await cards.refreshCardDetailList();
  expect(await cards.getCard('VISA')).toMatchObject({ network: 'VISA', cardStatus: 'SUSPENDED' });
});

test('the CVV is requested only once', async () => {
  const card = await cards.getCard('VISA');
  await expect(card.getCvvNumber()).rejects.toThrow('CardHolderToken does not provided');
  expect(await card.getCvvNumber({ cardHolderToken: 'ch-1' })).toBe('123');
  expect(await card.getCvvNumber({ cardHolderToken: 'ch-1' })).toBe('123');
  expect(requests('retrieveCardCvv')).toHaveLength(1);
});

test.each([
  [{}, 'CVV not present in the response for ct'],
  [{ cvv: '12' }, 'Invalid CVV type or length for ct'],
  [{ cvv: 123 }, 'Invalid CVV type or length for ct'],
])('the CVV response %j is rejected', (answer, message) => {
  expect(() => CardDetailsAPIService.cvvValidator('ct')(answer)).toThrow(message);
});
