/*
 * Tests the rules for a complete account entry, the search for a bank and its branch, the end of
 * an income check and the text about remaining attempts. The rules are plain functions, called
 * with tables of input. The branch search is rendered as a page, with a `readBranches` whose
 * answers the test holds back and releases itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { IfscSearch, matching } from '../../../ui/forms/IfscSearch';
import { openPage } from '../../../ui/testing/openPage';
import { endOfCheck } from '../endOfCheck';
import { attemptsText } from '../reverse/pennyStatus';
import { digitsOf, emptyEntry, isComplete } from './accountEntry';

// Each row changes a complete entry. Spaces and small letters in the IFSC are accepted. A
// differing second number, a number of four digits and an IFSC whose fifth character is 1 instead
// of 0 are not.
test.each([
  [{}, true],
  [{ ifsc: ' sbin0001234 ' }, true],
  [{ reEnterAccNo: '123456789011' }, false],
  [{ accNo: '1234', reEnterAccNo: '1234' }, false],
  [{ ifsc: 'SBIN1001234' }, false],
])('an entry with %j is complete: %p', (changes, expected) => {
  const accNo = digitsOf('1234 5678-9012');
  const entry = { ...emptyEntry, accNo, reEnterAccNo: accNo, ifsc: 'SBIN0001234', ...changes };
  expect(isComplete(entry)).toBe(expected);
});

// "ba" occurs in both names but has only two letters, so it finds nothing. "BANK" shows that case
// is ignored.
test('three letters find a bank by any part of its name', () => {
  const find = (query: string) => matching(['State Bank', 'Federal Bank'], query, (name) => name);
  expect([find('ba'), find('eder'), find('BANK'), find('xyz')]).toEqual([
    [],
    ['Federal Bank'],
    ['State Bank', 'Federal Bank'],
    [],
  ]);
});

test('a branch is chosen after its bank, and a list that comes late shows under no other bank', async () => {
  // Holds the `resolve` function of each bank's request, so the test decides when a list arrives.
  const answers: Record<string, (branches: { branch: string; ifsc: string }[]) => void> = {};
  const onChoose = jest.fn();
  openPage(() => (
    <IfscSearch
      banks={['State Bank', 'Federal Bank']}
      readBranches={(bank) =>
        new Promise((resolve) => {
          answers[bank] = resolve;
        })
      }
      onChoose={onChoose}
      onClose={() => {}}
    />
  ));
  const choose = (name: RegExp | string) => fireEvent.press(screen.getByRole('button', { name }));
  fireEvent.changeText(screen.getByLabelText('Bank Name'), 'bank');
  choose('State Bank');
  choose('Back');
  choose('Federal Bank');
  // Both lists arrive after the second bank was chosen, the abandoned bank's list first.
  await act(async () => {
    answers['State Bank']([{ branch: 'CAMP', ifsc: 'SBIN0000001' }]);
    answers['Federal Bank']([{ branch: 'CAMP ROAD', ifsc: 'FDRL0000002' }]);
  });
  // "camp" fits a branch in either list, so the query alone would not hide a branch of the wrong
  // bank.
  fireEvent.changeText(screen.getByLabelText('Bank Branch'), 'camp');
  choose(/CAMP ROAD/);
  choose('Confirm');
  expect(onChoose).toHaveBeenCalledWith({ branch: 'CAMP ROAD', ifsc: 'FDRL0000002' });
});

/**
 * The escape in the ID is deliberate: IDs are compared as they stand in the URL, so "t 1" does not
 * match "t%201".
 */
const check = { url: 'https://service.example/start', txnId: 't%201' };
const end = 'https://quorvel.example/income/end';
// Null means that the check goes on. A return URL inside a query, or a host that merely begins
// with the right name, does not end it.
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
])('a check that leads to %s ends as %j', (url, expected) => {
  expect(endOfCheck(url, check, end)).toEqual(expected);
});

// The count may be text or a number. Text without a number counts as no attempts left, while a
// missing count gives no message.
test('attempts are counted as the company says them', () => {
  expect(['1', 0, 'x', undefined].map(attemptsText)).toEqual([
    '1 attempts left for today.',
    'You have exhausted your attempts for the day.',
    'You have exhausted your attempts for the day.',
    '',
  ]);
});
