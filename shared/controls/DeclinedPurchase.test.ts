/*
 * Tests that `DeclinedPurchase` keeps a tapped purchase until a page can be opened for it, and
 * that it accepts only known decline reasons. The stored purchase lives in a module variable, so
 * the calls in the first test build on each other.
 */
import { endSession } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { DeclinedPurchase } from './DeclinedPurchase';

const declined = {
  currency: 'INR',
  merchant: 'Shopz',
  amount: '499',
  declineReason: 'DOM_LIMIT_EXCEEDED',
  cardNetwork: 'VISA',
};
const notice = (fields: object) => ({ data: { additionalParams: JSON.stringify(fields) } });

test('if a notification about a declined purchase is tapped before the login, the purchase opens after the login', async () => {
  const navigation = { navigate: jest.fn() };
  DeclinedPurchase.storeNotificationData(notice({ ...declined, cardNetwork: undefined }));
  DeclinedPurchase.storeNotificationData(notice({ ...declined, declineReason: 'DOM_OTHER' }));
  DeclinedPurchase.storeNotificationData({ data: { additionalParams: declined } });
  DeclinedPurchase.handleNotification(navigation);
  expect(navigation.navigate).not.toHaveBeenCalled();

  // With no session, the purchase is stored instead of opened, and it must survive `endSession`.
  DeclinedPurchase.storeNotificationData(notice(declined));
  // The tap starts the app, and the app ends the previous session during its start.
  endSession();
  DeclinedPurchase.handleNotification(navigation);
  // The first call has already emptied the store, so this one returns early and adds no second
  // navigation.
  DeclinedPurchase.handleNotification(navigation);
  expect(navigation.navigate.mock.calls).toEqual([
    ['InternationalTransDeclined', expect.objectContaining({ transactionData: declined })],
  ]);
  expect(GLOBAL_DATA.navigation).toBeNull();
});

test.each([
  ['DOM_ECOM_DISABLED', 'domestic'],
  ['INTER_LIMIT_EXCEEDED', 'international'],
])('the decline reason %s means that the declined payment was %s', (reason, domain) =>
  expect(DeclinedPurchase.getDomain(reason)).toBe(domain),
);

// `DOM` is a valid prefix, but the full reason is checked before it is split.
test('`DeclinedPurchase.getDomain` throws an error for an unknown decline reason', () =>
  expect(() => DeclinedPurchase.getDomain('DOM_OTHER')).toThrow(
    'Unknown declined reason found -> DOM_OTHER',
  ));
