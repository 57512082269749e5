/*
 * Tests how `Controls` holds a tapped notification until the sign-in, finds the domain of a
 * decline reason, and turns typed limits into a request. The tests run in order and share session
 * state: the first needs nobody signed in, while the last signs in as a sandbox customer. That
 * last test also reads the sandbox's record of requests, to prove that refused changes were not
 * sent.
 */
import { endSession } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { requests, signInAs } from '../../sandbox/testing';
import { ControlsApiService } from '../card/controls/ControlsApiService';
import { wholeRupees } from '../card/controls/limits';
import { Controls } from './Controls';

const declined = {
  currency: 'INR',
  merchant: 'Shopz',
  amount: '499',
  declineReason: 'DOM_LIMIT_EXCEEDED',
  cardNetwork: 'VISA',
};
const notice = (fields: object) => ({ data: { additionalParams: JSON.stringify(fields) } });

// None of the first three notices may be held: `JSON.stringify` drops the undefined `cardNetwork`,
// `DOM_OTHER` isn't a known reason, and the third passes an object where JSON text is expected.
test('a declined transaction that is tapped before the sign-in opens once, after it', async () => {
  const navigation = { navigate: jest.fn() };
  Controls.storeNotificationData(notice({ ...declined, cardNetwork: undefined }));
  Controls.storeNotificationData(notice({ ...declined, declineReason: 'DOM_OTHER' }));
  Controls.storeNotificationData({ data: { additionalParams: declined } });
  Controls.handleNotification(navigation);
  expect(navigation.navigate).not.toHaveBeenCalled();

  Controls.storeNotificationData(notice(declined));
  // The tap starts the app, and with it the launch.
  endSession();
  Controls.handleNotification(navigation);
  Controls.handleNotification(navigation);
  expect(navigation.navigate.mock.calls).toEqual([
    ['InternationalTransDeclined', expect.objectContaining({ transactionData: declined })],
  ]);
  // Still null, so the page was opened through the `navigation` argument and not through the
  // global one.
  expect(GLOBAL_DATA.navigation).toBeNull();
});

test.each([
  ['DOM_ECOM_DISABLED', 'domestic'],
  ['INTER_LIMIT_EXCEEDED', 'international'],
])('%s is about %s use', (reason, domain) => expect(Controls.getDomain(reason)).toBe(domain));

test('a reason that isn’t known has no domain, whatever it begins with', () =>
  expect(() => Controls.getDomain('DOM_OTHER')).toThrow('Unknown declined reason found -> DOM_OTHER'));

// The fraction is cut off, not joined to the rupees: "1240.50" must not become "124050".
test.each([
  ['1,00,000', '100000'],
  ['1240.50', '1240'],
  ['12a', '12'],
])('a field of whole rupees makes "%s" "%s"', (typed, text) => expect(wholeRupees(typed)).toBe(text));

test('only limits with an amount are set, and none when one is no number', () => {
  const pos = 'transactionLimits.domesticTransactionLimits.posLimit';
  const both = (amount: string) => [
    { updatePath: 'amountLimit', amount: '2,500.5' },
    { updatePath: pos, amount },
  ];
  expect(Controls.creteRequest(both(''))).toEqual({ amountLimit: 2500.5 });
  expect(Controls.creteRequest(both('800'))).toEqual({
    amountLimit: 2500.5,
    transactionLimits: { domesticTransactionLimits: { posLimit: 800 } },
  });
  // The letters in "8oo" empty the whole request, even though 2,500.5 is valid. An empty field
  // leaves out only its own limit.
  expect(Controls.creteRequest(both('8oo'))).toEqual({});
});

test('limits of a day and of a payment have tokens of their own; nothing empty is sent', async () => {
  await signInAs('asha');
  const { limitsValidator: validator, velocityFormatter: formatter } = ControlsApiService;
  await Controls.getLimits({
    validator,
    formatter,
    queryParams: { velocityWindow: 'DAY' },
    tokenKeyName: 'velocityDailyToken',
  });
  // The token was stored as `velocityDailyToken`, so a call without that key name doesn't find it.
  await expect(Controls.setLimits({ amountLimit: 5 })).rejects.toThrow('Token not found');
  await expect(Controls.setLimits({}, 'velocityDailyToken')).rejects.toThrow('No limit to set');
  expect(requests('velocityPutListV2')).toEqual([]);
});
