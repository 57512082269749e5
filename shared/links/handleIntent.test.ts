/*
 * Checks that payment links, passed in directly or as the link that started the app, fill the
 * state of `useUpiPayment`, and that other input leaves it empty.
 */
import { phone } from '../../sandbox/testing';
import { useUpiPayment } from '../upi/useUpiPayment';
import { handleIntent, handleIntentUrl } from './handleIntent';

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
])('%s asks for the payment %s', async (url, paymentType) => {
  expect(await handleIntentUrl(url)).toBe(paymentType !== undefined);
  // Rows with `undefined` need a store that no earlier row has filled.
  expect(asked().paymentType).toBe(paymentType);
});

test('the link that started the app is followed once', async () => {
  expect(await handleIntent()).toBe(false);
  phone.launchUrl = 'pay?pa=shop@bank';
  expect(await handleIntent()).toBe(true);
  expect(asked().intentUrl).toBe('quorvel://pay?pa=shop@bank');
  expect(await handleIntent()).toBe(false);
});
