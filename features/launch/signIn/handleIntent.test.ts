/*
 * Checks which links open a payment, and that a link which arrived before the login is handed over
 * once. The results are read from the payment store, where `handleIntentUrl` leaves the type and
 * the link.
 */
import { waitFor } from '@testing-library/react-native';
import { phone, signInAs } from '../../../sandbox/testing';
import { listenForLinks } from '../../../shared/links/arrivingLinks';
import { handleIntentUrl } from '../../../shared/links/handleIntentUrl';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { handleIntent } from './handleIntent';

/**
 * Reads the store afresh on each call, so `waitFor` can repeat it until the value changes.
 */
const asked = () => useUpiPayment.getState().paymentData;

test.each([
  ['upi://pay?pa=shop@bank&am=10', 'INTENT'],
  ['UPI://PAY?pa=shop@bank', 'INTENT'],
  ['upi://mandate?pa=shop@bank', 'MANDATE_INTENT'],
  ['quorvel://upi?pa=shop@bank', 'INTENT'],
  ['pay?pa=shop@bank', 'INTENT'],
  ['https://www.quorvel.example/?page=bill', undefined],
  ['://', undefined],
  [null, undefined],
])('after the login, the link %s opens a payment of type %s', async (url, paymentType) => {
  // An expected type of undefined stands for a link that isn't a payment: the result is false and
  // the store has no type.
  expect(await handleIntentUrl(url)).toBe(paymentType !== undefined);
  expect(asked().paymentType).toBe(paymentType);
});

test('the payment link that started the app is opened only once', async () => {
  expect(await handleIntent()).toBe(false);
  phone.launchUrl = 'pay?pa=shop@bank';
  expect(await handleIntent()).toBe(true);
  expect(asked().intentUrl).toBe('quorvel://pay?pa=shop@bank');
  expect(await handleIntent()).toBe(false);
});

test.each([
  ['during the login', false],
  ['on the payment page, before the home page has opened', true],
])(
  'if a second payment link arrives %s, the second link replaces the link that started the app',
  async (_, isSignedIn) => {
    const ravi = 'upi://pay?pa=ravi@arbor&am=500';
    const raga = 'upi://pay?pa=raga@arbor&am=900';
    phone.launchUrl = ravi;
    const stop = listenForLinks();
    // Gives the listener time to pick up the launch link before the second link arrives.
    await new Promise((resolve) => setTimeout(resolve, 20));
    if (isSignedIn) {
      await signInAs('asha');
      await handleIntent();
      expect(asked().intentUrl).toBe(ravi);
    }
    await phone.send('link', { url: raga });
    if (!isSignedIn) {
      await signInAs('asha');
      // During the login, the second link has to wait, so this call opens it.
      expect(await handleIntent()).toBe(true);
    }
    // After the login, the second link opens without another call to `handleIntent`, but not at
    // once.
    await waitFor(() => expect(asked().intentUrl).toBe(raga));
    // Neither link is left waiting, so the replaced one can't open later.
    expect(await handleIntent()).toBe(false);
    stop();
  },
);
