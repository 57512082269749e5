/*
 * Checks the helpers that other unit tests rely on: logging in, the reset between tests, and the
 * ways in which the simulated `fetch` fails. The first two tests belong together and must stay in
 * this order.
 */
import { API_URLS } from '../core/requests/API_URLS';
import { getHeaders } from '../core/requests/getHeaders';
import { authSession } from '../core/session/authSession';
import { SecuredStore } from '../core/storage/SecuredStore';
import { mockNextResponse, phone, requests, signInAs } from './testing';

test('`signInAs` opens a session, so that requests return the customer’s data', async () => {
  await signInAs('vikram');
  expect(await SecuredStore.get('APP_PIN_SET')).toBe('2');
  const answer = await fetch(API_URLS.customerProfile, { headers: getHeaders() });
  expect(await answer.json()).toMatchObject({ firstName: 'Vikram', mobileNo: '9876500002' });
  expect(requests('customerProfile')).toHaveLength(1);
  // Left behind on purpose: the next test checks that it is gone.
  phone.launchUrl = 'upi://pay';
});

// Only proves something after the test above, which leaves a session, a stored value, a recorded
// request and a launch URL.
test('a customer who was logged in by one test is logged out before the next test', async () => {
  expect(authSession.sessionId).toBeNull();
  expect(await SecuredStore.get('APP_PIN_SET')).toBeNull();
  expect(requests()).toEqual([]);
  expect(phone.launchUrl).toBeNull();
  expect((await fetch(API_URLS.customerProfile, { headers: getHeaders() })).status).toBe(401);
});

test('in unit tests, `fetch` rejects if the connection breaks or the request is aborted, as on a phone', async () => {
  mockNextResponse({ key: 'getUpdateType', status: 0 });
  await expect(fetch(API_URLS.getUpdateType, { method: 'POST' })).rejects.toThrow('Network request failed');

  // The delay keeps the request open, so that `abort` comes before the response.
  mockNextResponse({ key: 'getUpdateType', delayMs: 50 });
  const abort = new AbortController();
  const answer = fetch(API_URLS.getUpdateType, { method: 'POST', signal: abort.signal });
  abort.abort();
  await expect(answer).rejects.toMatchObject({ name: 'AbortError' });
  // Here the signal is already aborted, so `fetch` rejects before it calls the backend.
  await expect(fetch(API_URLS.getUpdateType, { signal: abort.signal })).rejects.toMatchObject({
    name: 'AbortError',
  });
});
