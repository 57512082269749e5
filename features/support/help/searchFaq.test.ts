/*
 * Tests which search is used, the one in the backend or the one on the phone, and what each finds.
 * `find` runs `search` over four fixed questions and returns just the titles.
 */
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { type SearchHit, search } from './searchFaq';

const entry = (title: string, index: number): SearchHit => ({ quesId: `${index}`, catId: '1', title });
const entries = ['Where is my Card?', 'Card (lost) on holiday', 'Pay my bill', 'What is 1.5%?'].map(entry);
const find = async (input: string, language: string) =>
  (await search(input, entries, language)).map(({ title }) => title);

beforeEach(() => signInAs('asha'));

// Word order and capital letters don't matter, but every word must occur. The cases with brackets
// and ".*" show that the input is compared as plain text and not as a pattern.
test.each([
  ['my card', ['Where is my Card?']],
  ['CARD my', ['Where is my Card?']],
  ['(lost)', ['Card (lost) on holiday']],
  ['1.5', ['What is 1.5%?']],
  ['.*', []],
])(
  'if the help isn’t in English, the app itself searches the help questions instead of the backend (text: "%s")',
  async (input, titles) => {
    expect(await find(input, 'Hindi')).toEqual(titles);
    expect(requests('getOpenSearchHelp')).toEqual([]);
  },
);

test('a help search for a single letter sends no request to the backend', async () => {
  // The letter occurs in "Where is my Card?" and "Pay my bill".
  expect(await find('m', 'English')).toHaveLength(2);
  expect(requests('getOpenSearchHelp')).toEqual([]);
  // Only the answer contains the word "courier", not the question.
  expect(await find('courier', 'English')).toEqual(['Can you send my card to another address?']);
});

// An empty list, a null body and a failed request must all lead to the search on the phone.
test.each([[{ status: 200, body: [] }], [{ status: 200, body: null }], [{ status: 500 }], [{ status: 0 }]])(
  'if the backend finds no help question (response %j), the app searches the questions on the phone',
  async (answer) => {
    mockNextResponse({ key: 'getOpenSearchHelp', ...answer });
    expect(await find('bill', 'English')).toEqual(['Pay my bill']);
  },
);

test('the help search returns at most ten questions', async () => {
  const many = Array.from({ length: 1000 }, (_, index) => entry('Card', index));
  expect(await search('card', many, 'Hindi')).toEqual(many.slice(0, 10));
});
