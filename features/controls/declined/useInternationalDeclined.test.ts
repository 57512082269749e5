/*
 * Tests the store of the declined payment page without rendering it, against sandbox records and
 * mocked responses. Each test opens the page with `setNotificationData`, calls the store's actions
 * as the page would, and then checks the state and the requests sent. The sandbox records are
 * changed before the page opens, because the store reads them while loading.
 */
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { controlsOf, limitsOf } from '../../../sandbox/records/cardControl';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { changeControls, changeLimits } from '../../../shared/controls/changeCard';
import { useInternationalDeclined } from './useInternationalDeclined';

/**
 * Reads the state anew on each call. A state object kept in a variable wouldn't show later
 * changes.
 */
const store = () => useInternationalDeclined.getState();
const notice = {
  declineReason: 'INTER_ECOM_DISABLED',
  currency: 'USD',
  amount: '40',
  merchant: 'Shopz',
  cardNetwork: 'RUPAY',
};
/**
 * The requests are grouped by key, controls before limits, and not sorted by time.
 */
const changes = () => ['updateAuthControlsV4', 'velocityPutListV2'].flatMap((key) => requests(key));

// Signs in first, because the card list is loaded for the signed-in person. `readNotice` and
// `cardOf` need that list to find the card.
beforeEach(async () => {
  await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
});

test('on the page about a declined online payment, the customer can allow online payments with the card', async () => {
  // These are the sandbox's own objects and not copies, so the checks at the end of the test see
  // what the save changed in them.
  const [visa, rupay] = personNamed('asha').cards.map(
    ({ cardToken }) => controlsOf(personNamed('asha'), cardToken).controls.international,
  );
  rupay.allowEcom = false;
  await store().setNotificationData(notice);
  expect(store()).toMatchObject({ containerType: 'CONTROLS', headerType: 'ECOM_DISABLED' });
  expect(store().controls.map(({ enabled }) => enabled)).toEqual([false, true, true]);
  // One control is off, so this switches all three on instead of off. `onSelect(1)` then switches
  // POS off again, which leaves true, false, true.
  store().enabledAll();
  expect(changes()).toEqual([]);

  store().onSelect(1);
  // The second press is ignored, because the first request is still pending.
  await Promise.all([store().setControls(), store().setControls()]);
  // The body holds all three channels, including contactless, which never changed.
  expect(changes().map(({ body }) => body)).toEqual([
    { controls: { international: { allowEcom: true, allowPOS: false, allowContactless: true } } },
  ]);
  expect(store()).toMatchObject({ saved: 'CONTROLS', isBtnLoading: false });
  expect(rupay).toMatchObject({ allowEcom: true, allowPOS: false });
  // The save must reach only the card from the notification, so the other card keeps its POS
  // setting.
  expect(visa.allowPOS).toBe(true);
});

test('if the notification about a declined payment doesn’t name the card, the app loads the primary card’s controls', async () => {
  // `OTHER` isn't a valid network, so `readNotice` falls back to the network of the primary card.
  await store().setNotificationData({ ...notice, cardNetwork: 'OTHER' });
  expect(requests('cardAuthControlsList')[0].path).toMatch(/ct-v$/);
});

test('on the page of a declined payment, the customer can change several card limits, and one request saves them all', async () => {
  const { transactionLimits } = limitsOf(personNamed('asha'));
  // A limit without a value, to check that it is shown as not set and left out of the request.
  Object.assign(transactionLimits.domesticTransactionLimits, { contactlessLimit: null });
  await store().setNotificationData({ ...notice, declineReason: 'DOM_LIMIT_EXCEEDED' });
  expect(store()).toMatchObject({ containerType: 'LIMITS', headerType: 'LIMIT_EXCEEDED' });

  const minimum = 'The minimum allowed transaction limit is ₹ 1.00';
  store().openModal(0);
  // `changeAmount` checks the text anew each time, so the last, valid amount clears the error.
  // `onSavePress` would do nothing while an error is set.
  for (const [typed, error] of [
    ['0.99', minimum],
    ['12abc', minimum],
    ['', minimum],
    ['1,00,000.50', ''],
  ]) {
    store().changeAmount(typed);
    expect(store().limitSheet).toMatchObject({ amount: typed, error });
  }
  store().onSavePress();
  expect(store().amountLimitData[0]).toMatchObject({ amount: 100000.5, amountText: '₹ 1,00,000.50' });
  // The unset limit opens with an empty amount and no error, because `openModal` doesn't check it.
  // Saving it unchanged therefore closes the sheet and keeps the limit unset.
  store().openModal(4);
  store().onSavePress();
  expect(store().amountLimitData[4].amountText).toBe('Not set yet?');
  expect(changes()).toEqual([]);

  await store().setLimits();
  // The edited limit is sent as a number, together with the untouched limits that have a value.
  // The contactless limit is missing because it has none.
  expect(changes().map(({ body }) => body)).toEqual([
    {
      amountLimit: 100000.5,
      transactionLimits: {
        domesticTransactionLimits: { ecomLimit: 40000, ecomCofLimit: 15000, posLimit: 30000 },
      },
    },
  ]);
  expect(store().saved).toBe('LIMITS');
});

test('if the customer opens a second declined payment, its page shows no data of the first payment', async () => {
  // Delays the first payment's controls, so that they arrive after the second payment's page has
  // opened.
  mockNextResponse({ key: 'cardAuthControlsList', delayMs: 60 });
  const first = store().setNotificationData(notice);
  await store().setNotificationData({ ...notice, declineReason: 'DOM_LIMIT_EXCEEDED' });
  // Waits for the late response; otherwise the check could pass before it arrives. `attempt` drops
  // it, because `notice` is a different object by then.
  await first;
  expect(store().containerType).toBe('LIMITS');

  mockNextResponse({ key: 'velocityPutListV2', delayMs: 60, status: 500 });
  // Not awaited, so that the next payment opens while this save is still running. Its late failure
  // must not show the error page there.
  const saving = store().setLimits();
  await store().setNotificationData(notice);
  await saving;
  expect(store()).toMatchObject({ containerType: 'CONTROLS', saved: null, isBtnLoading: false });

  // `clean` sets `notice` to null while the save is running, so its success must not open the
  // dialog on a page that was left.
  const leaving = store().setControls();
  store().clean();
  await leaving;
  expect(store()).toMatchObject({ notice: null, containerType: 'LOADING', saved: null });
});

test('the card settings on the page of a declined payment are updated if the customer changes them on another page', async () => {
  await store().setNotificationData(notice);
  const card = await new CardDetailsList().getCard('RUPAY');
  // Bypasses the store, as another page would. The listener for `controls` copies the change
  // because the card's network matches that of the notice.
  await changeControls(card, { international: { allowPOS: false } });
  expect(store().controls.map(({ enabled }) => enabled)).toEqual([true, false, true]);

  await store().getLimits('LIMIT_SAFE');
  // The per transaction limit has the same path for both domains, so the listener finds it
  // although this notice is international.
  await changeLimits({ amountLimit: 70000 });
  expect(store().amountLimitData[0].amountText).toBe('₹ 70,000.00');
});

test('a family member can’t change a card control that the main card holder has locked', async () => {
  await signInAs('neel');
  await new CardDetailsList().refreshCardDetailList();
  const { domestic } = controlsOf(personNamed('neel'), personNamed('neel').cards[0].cardToken).controls;
  // Online payments are off and locked, while POS is off but free to change. This shows that
  // `enabledAll` skips the first and switches on the second.
  Object.assign(domestic, { allowEcom: false, allowPOS: false, ecomLockedByParent: true });
  await store().setNotificationData({ ...notice, declineReason: 'DOM_ECOM_DISABLED', cardNetwork: 'VISA' });
  store().enabledAll();
  // `lock ?? enabled` puts both facts into one list: the reason for a locked control, otherwise
  // the position of its switch.
  expect(store().controls.map(({ enabled, lock }) => lock ?? enabled)).toEqual([
    'LOCKED_BY_PARENT',
    true,
    true,
  ]);
});

test('if a family member’s payment is declined because of a card limit, only the main card holder can change the limit', async () => {
  await signInAs('neel');
  await new CardDetailsList().refreshCardDetailList();
  await store().setNotificationData({ ...notice, declineReason: 'DOM_LIMIT_EXCEEDED', cardNetwork: 'VISA' });
  expect(store()).toMatchObject({ containerType: 'LIMITS', amountLimitData: [] });
  // `getLimits` returns before it requests any limits for an add-on holder, so the list above
  // stays empty.
  expect(requests('velocityListV2')).toEqual([]);
});

test('on the page of a declined payment, the customer can’t raise the card’s spending limit above the credit limit', async () => {
  // The typed amount, 1,50,001, is just one rupee above this limit.
  GLOBAL_DATA.cardLimit[0] = 150_000;
  await store().setNotificationData({ ...notice, declineReason: 'DOM_LIMIT_EXCEEDED' });
  store().openModal(0);
  store().changeAmount('1,50,001');
  expect(store().limitSheet?.error).toBe('Limit amount cannot be more than ₹ 1,50,000');
});

// The first key makes loading the controls fail, the second makes saving them fail.
test.each(['cardAuthControlsList', 'updateAuthControlsV4'])(
  'if the request %s fails, the page of the declined payment shows an error',
  async (key) => {
    mockNextResponse({ key, status: 409 });
    await store().setNotificationData(notice);
    store().onSelect(0);
    await store().setControls();
    expect(store()).toMatchObject({ containerType: 'ERROR', isBtnLoading: false });
  },
);

test('the page about a declined payment shows an error if the reason for the decline is missing', async () => {
  // `readNotice` throws before a notice is stored. The `catch` in `setNotificationData` then logs
  // the error, which is the report expected below, and shows the error page.
  await store().setNotificationData({});
  expect(store().containerType).toBe('ERROR');
  expect(phone.reports).toContainEqual(expect.objectContaining({ service: 'crashReports' }));
  expect(changes()).toEqual([]);
});
