import { endOfCheck } from './endOfCheck';

const check = { url: 'https://service.example/start', txnId: 't%201' };
const end = 'https://quorvel.example/income/end';
test.each([
  [`${end}?txnId=t%201&status=true`, { isProved: true }],
  [`https://www.quorvel.example/income/end?status=true&txnId=t%201`, { isProved: true }],
  [`${end}?txnId=t%201&status=TRUE`, { isProved: false }],
  [`${end}?txnId=t 1&status=true`, { isProved: false }],
  [`${end}`, { isProved: false }],
  [`https://service.example/next?back=${end}`, null],
  ['https://quorvel.example.elsewhere.example/income/end?txnId=t%201&status=true', null],
  [check.url, null],
  ['no address', null],
])('an income check whose web page opens %s ends with %j', (url, expected) => {
  expect(endOfCheck(url, check, end)).toEqual(expected);
});
