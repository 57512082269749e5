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

test('a declined transaction that is tapped before the sign-in opens once, after the sign-in', async () => {
  const navigation = { navigate: jest.fn() };
  DeclinedPurchase.storeNotificationData(notice({ ...declined, cardNetwork: undefined }));
  DeclinedPurchase.storeNotificationData(notice({ ...declined, declineReason: 'DOM_OTHER' }));
  DeclinedPurchase.storeNotificationData({ data: { additionalParams: declined } });
  DeclinedPurchase.handleNotification(navigation);
  expect(navigation.navigate).not.toHaveBeenCalled();

  DeclinedPurchase.storeNotificationData(notice(declined));
  // The tap starts the app, and the app ends the previous session when it launches.
  endSession();
  DeclinedPurchase.handleNotification(navigation);
  DeclinedPurchase.handleNotification(navigation);
  expect(navigation.navigate.mock.calls).toEqual([
    ['InternationalTransDeclined', expect.objectContaining({ transactionData: declined })],
  ]);
  expect(GLOBAL_DATA.navigation).toBeNull();
});

test.each([
  ['DOM_ECOM_DISABLED', 'domestic'],
  ['INTER_LIMIT_EXCEEDED', 'international'],
])('%s is about %s use', (reason, domain) => expect(DeclinedPurchase.getDomain(reason)).toBe(domain));

test('an unknown reason has no domain, even if it begins with a known prefix', () =>
  expect(() => DeclinedPurchase.getDomain('DOM_OTHER')).toThrow(
    'Unknown declined reason found -> DOM_OTHER',
  ));
