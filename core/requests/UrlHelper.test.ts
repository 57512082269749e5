/*
 * Checks what `UrlHelper` makes of a URL and its options, from writing a query to cutting a
 * backend URL down to its endpoint. Each case creates its own instance, because `createUrl` and
 * `getNewQueryParams` write to the instance they are called on.
 */
import { API_URLS } from './API_URLS';
import { UrlHelper } from './UrlHelper';

const base = 'https://api.example.com/a/';

// An array becomes a single value: `String(['a', 'b'])` gives "a,b", and encoding turns the comma
// into "%2C".
test.each([
  [
    'with a path and parameters',
    { pathParams: '42/offer', queryParams: { a: 1, b: 'x' } },
    `${base}42/offer?a=1&b=x`,
  ],
  ['with encoded parameters', { queryParams: { 'na me': 'Rao & Sons' } }, `${base}?na%20me=Rao%20%26%20Sons`],
  ['with an array as a parameter', { queryParams: { of: ['a', 'b'] } }, `${base}?of=a%2Cb`],
  ['without encoding', { queryParams: { to: 'a b' }, shouldEncode: false }, `${base}?to=a b`],
  ['without parameters', { queryParams: {} }, base],
])('`createUrl` builds a URL from a base URL, a path and query parameters: %s', (_, options, expected) => {
  expect(new UrlHelper(base, options).createUrl()).toBe(expected);
});

test('`UrlHelper` reads the query parameters of URLs with any scheme, such as "upi://"', () => {
  const address = new UrlHelper('upi://pay?pa=shop%40bank&am=10&am=12#top');
  // `am` occurs twice and the last value wins. The fragment "#top" isn't part of it.
  expect(address.getQueryParams()).toEqual({ pa: 'shop@bank', am: '12' });
  expect(address.getCustomQueries(['pa', 'pn'])).toEqual({
    missingArgs: ['pn'],
    isMissing: true,
    data: { pa: 'shop@bank' },
  });
  expect(address.getUrl()).toBe('upi://pay');
});

test('`getNewQueryParams` returns the URL with a changed query parameter and keeps the other parameters', () => {
  const address = new UrlHelper(`${base}?page=1&of=b%20c`);
  // `page` keeps its place because the spread overwrites the existing key. "b%20c" is decoded and
  // then encoded again.
  expect(address.getNewQueryParams({ page: 2 })).toBe(`${base}?page=2&of=b%20c`);
  expect(address.url).toBe(`${base}?page=1&of=b%20c`);
});

// An undefined `id` selects the default prefix "/quorvel/bff/app/".
test.each([
  [API_URLS.getAllAddresses, undefined, '/v1/store/address/get'],
  [`${API_URLS.getIssuerControls}/card-token?mobile=98`, undefined, '/v1/getIssuerControls'],
  [API_URLS.sendEmailLink, '/quorvel/bff/open/', '/v1/authorize/sendSignInLink'],
  ['https://elsewhere.example.com/x?y=1', undefined, 'https://elsewhere.example.com/x'],
])('`getEndPoint` returns the endpoint of the URL %s, without parameters', (url, id, expected) => {
  expect(new UrlHelper(url, { id }).getEndPoint()).toBe(expected);
});
