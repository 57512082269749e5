import { answerNext } from '../../sandbox/testing';
import { authSession } from '../session/authSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { API_URLS } from './API_URLS';
import { getHeaders } from './getHeaders';
import { httpClient } from './httpClient';

test('headers say what is unset with an empty text, never with "null"', () => {
  expect(getHeaders({ networkMode: null })).toEqual({
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'authorization-info': '',
    'product-code': '',
    'tenant-id': '',
    'relationship-level': '',
    'android-app-version': expect.any(String),
    platform: 'android',
  });
});

test('an option wins over the session, an empty one does not', () => {
  authSession.sessionId = 'S1';
  Object.assign(GLOBAL_DATA, { product: 'QV', relationshipLevel: 1 });
  expect(getHeaders({ sessionId: 'S2', product: '', relationship: 0, networkMode: 'RUPAY' })).toMatchObject({
    'authorization-info': 'S2',
    'product-code': 'QV',
    'relationship-level': '0',
    'network-mode': 'RUPAY',
  });
});

test('httpClient rejects with the response, or without one when none came', async () => {
  const KEY = 'getOrderList';
  const ask = () => httpClient({ url: API_URLS[KEY], method: 'GET', headers: getHeaders(), timeout: 20 });
  answerNext({ key: KEY, status: 200, body: [1] });
  expect(await ask()).toEqual({ status: 200, data: [1] });
  answerNext({ key: KEY, status: 426, body: {} });
  await expect(ask()).rejects.toMatchObject({ response: { status: 426 } });
  answerNext({ key: KEY, status: 200, delayMs: 100 });
  await expect(ask()).rejects.not.toHaveProperty('response');
});
