/*
 * Checks which URLs end an income check and with which result.
 */
import { endOfCheck } from './endOfCheck';

/**
 * The ID keeps its escape, because it is compared without decoding: "t 1" in the URL counts as a
 * failure.
 */
const check = { url: 'https://service.example/start', txnId: 't%201' };
const end = 'https://quorvel.example/income/end';
// The status must be exactly "true", so "TRUE" fails, as does a return URL without parameters.
test.each([
  ['succeeds', `${end}?txnId=t%201&status=true`, { isProved: true }],
  ['succeeds', `https://www.quorvel.example/income/end?status=true&txnId=t%201`, { isProved: true }],
  ['fails', `${end}?txnId=t%201&status=TRUE`, { isProved: false }],
  ['fails', `${end}?txnId=t 1&status=true`, { isProved: false }],
  ['fails', `${end}`, { isProved: false }],
  ['continues', `https://service.example/next?back=${end}`, null],
  ['continues', 'https://quorvel.example.elsewhere.example/income/end?txnId=t%201&status=true', null],
  ['continues', check.url, null],
  ['continues', 'no address', null],
])('the app detects that an income check %s when the web page opens the URL "%s"', (_, url, expected) => {
  expect(endOfCheck(url, check, end)).toEqual(expected);
});
