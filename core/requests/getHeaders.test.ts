/*
 * Checks how the request headers are built from the options and the session, and what they contain
 * if both lack a value.
 */
import { authSession } from '../session/authSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { getHeaders } from './getHeaders';

test('`getHeaders` returns empty headers for missing values, not "null"', () => {
  // `toEqual` ignores undefined properties, so `network-mode` may be absent or undefined here, but
  // not null or an empty string.
  expect(getHeaders({ networkMode: null })).toEqual({
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'Cache-Control': 'no-cache, no-store',
    'authorization-info': '',
    'product-code': '',
    'tenant-id': '',
    'relationship-level': '',
    'android-app-version': expect.any(String),
    platform: 'android',
  });
});

test('if an option of `getHeaders` is empty, the header contains the value from the session', () => {
  authSession.sessionId = 'S1';
  Object.assign(GLOBAL_DATA, { product: 'QV', relationshipLevel: 1 });
  // 0 is a real level, so it must replace the session's 1, while the empty `product` falls back to
  // "QV".
  expect(getHeaders({ sessionId: 'S2', product: '', relationship: 0, networkMode: 'RUPAY' })).toMatchObject({
    'authorization-info': 'S2',
    'product-code': 'QV',
    'relationship-level': '0',
    'network-mode': 'RUPAY',
  });
});
