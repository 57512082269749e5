/*
 * Replaces the global `fetch` with a recorder and checks which headers and body `apiFetchInstance`
 * passes to it for a signed-in customer.
 */
import { signInAs } from '../../sandbox/testing';
import { settings } from '../settings';
import { apiFetchInstance } from './apiFetchInstance';

// The second URL starts with the base URL and the third contains it, so a plain text comparison
// would take both for the backend.
test.each([
  [`${settings.baseUrl}/quorvel/bff/app/v1/logOut`, true],
  [`${settings.baseUrl}.elsewhere.example.com/`, false],
  [`https://elsewhere.example.com/?${settings.baseUrl}`, false],
])(
  'the customer’s session id is sent only to the backend (URL: %s, session id sent: %s)',
  async (url, isTold) => {
    await signInAs('asha');
    const fetched = jest.fn(async (_url: string, _init: RequestInit) => new Response('{}'));
    globalThis.fetch = fetched as typeof fetch;
    await apiFetchInstance(url, 'GET', {});
    const [, { headers, body }] = fetched.mock.calls[0];
    expect('authorization-info' in (headers as object)).toBe(isTold);
    // The `{}` passed above is dropped because the method is GET.
    expect(body).toBeUndefined();
  },
);
