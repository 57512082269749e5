/*
 * Checks both ways of recognising the end of a video call, by the address the page opens and by
 * the message it sends. Null means that the call goes on.
 */
import { closingUrlsOf, endAtAddress, getActionOnEvent } from './endOfCall';

const urls = closingUrlsOf('SIB');

// The address is cut only at "?_id", so "?id=7" stays attached and matches neither closing URL.
test.each([
  [`${urls.CLOSE}`, 'close'],
  [`${urls.CLOSE}?_id=7`, 'close'],
  [`${urls.TIMEOUT}?_id=7`, 'timeout'],
  [`${urls.CLOSE}/`, null],
  [`${urls.CLOSE}?id=7`, null],
  [`${closingUrlsOf('CSB').CLOSE}`, null],
  ['', null],
])('for the URL "%s", the reason for the end of the video call is %s', (address, end) => {
  expect(endAtAddress(address, urls)).toBe(end);
  expect(endAtAddress(address, { CLOSE: null, TIMEOUT: null })).toBeNull();
});

// Objects inherit "constructor", so that row guards against a lookup that accepts inherited names.
test.each([
  ['{"eventType":"CALL_ENDED"}', 'close'],
  ['{"eventType":"AGENT_NOT_FOUND"}', 'timeout'],
  ['{"eventType":"PERMISSION_ISSUE"}', 'permission'],
  ['{"eventType":"constructor"}', null],
  ['{"eventType":null}', null],
  ['null', null],
  ['hello', null],
])(
  'the message %s from the video call page ends the call with the reason %s (null: the call continues)',
  (message, end) => {
    expect(getActionOnEvent(message)).toBe(end);
  },
);
