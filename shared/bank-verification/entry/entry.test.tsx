/*
 * Checks the rules for a complete bank account entry and the behaviour of the IFSC search. The
 * completeness rules and the name matching are tested as plain functions. The search itself is
 * rendered with a fake `readBranches`, so the tests control when and how the branches arrive.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { IfscSearch, matching } from '../../../ui/forms/IfscSearch';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { digitsOf, emptyEntry, isComplete } from './accountEntry';

// Each row's last column overrides fields of an otherwise valid entry, so a single rule decides
// the outcome.
test.each([
  ['complete', 'all fields are valid', {}],
  ['complete', 'the IFSC has small letters and spaces around it', { ifsc: ' sbin0001234 ' }],
  ['incomplete', 'the two account numbers differ', { reEnterAccNo: '123456789011' }],
  ['incomplete', 'the account number is too short', { accNo: '1234', reEnterAccNo: '1234' }],
  ['incomplete', 'the fifth character of the IFSC isn’t 0', { ifsc: 'SBIN1001234' }],
])(
  'the form for a bank account is complete only if all fields are valid: the form is %s if %s',
  (expected, _, changes) => {
    // Becomes "123456789012", whose 12 digits lie within the permitted 9 to 18. The differing
    // number in the table changes only the last digit.
    const accNo = digitsOf('1234 5678-9012');
    const entry = { ...emptyEntry, accNo, reEnterAccNo: accNo, ifsc: 'SBIN0001234', ...changes };
    expect(isComplete(entry)).toBe(expected === 'complete');
  },
);

test('the bank search in the IFSC form starts after three letters and finds any part of a bank’s name', () => {
  const find = (query: string) => matching(['State Bank', 'Federal Bank'], query, (name) => name);
  // "ba" occurs in both names but is too short to start a search. "eder" matches inside "Federal",
  // and "BANK" shows that case is ignored.
  expect([find('ba'), find('eder'), find('BANK'), find('xyz')]).toEqual([
    [],
    ['Federal Bank'],
    ['State Bank', 'Federal Bank'],
    [],
  ]);
});

test('the IFSC search can be tried again if the branches can’t be loaded', async () => {
  // The first call resolves with undefined, which is how `readBranches` signals a failure, and the
  // second delivers a branch.
  const readBranches = jest.fn().mockResolvedValueOnce(undefined);
  readBranches.mockResolvedValueOnce([{ branch: 'CAMP', ifsc: 'SBIN0000001' }]);
  renderScreen(() => (
    <IfscSearch banks={['State Bank']} readBranches={readBranches} onChoose={() => {}} onClose={() => {}} />
  ));
  fireEvent.changeText(screen.getByLabelText('Bank Name'), 'bank');
  fireEvent.press(screen.getByRole('button', { name: 'State Bank' }));
  const retry = await screen.findByRole('button', { name: 'Retry' });
  await act(async () => fireEvent.press(retry));
  fireEvent.changeText(screen.getByLabelText('Bank Branch'), 'camp');
  screen.getByRole('button', { name: /CAMP/ });
});

test('the IFSC search shows only the branches of the selected bank', async () => {
  // Holds the resolver of each bank's request, so the test can answer after the customer has
  // switched banks.
  const answers: Record<string, (branches: { branch: string; ifsc: string }[]) => void> = {};
  const onChoose = jest.fn();
  renderScreen(() => (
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
  // State Bank's answer arrives although Federal Bank is now selected, and it must not fill the
  // list.
  await act(async () => {
    answers['State Bank']([{ branch: 'CAMP', ifsc: 'SBIN0000001' }]);
    answers['Federal Bank']([{ branch: 'CAMP ROAD', ifsc: 'FDRL0000002' }]);
  });
  fireEvent.changeText(screen.getByLabelText('Bank Branch'), 'camp');
  // Only Federal Bank's branch matches this pattern, so the press throws if the wrong list is
  // shown.
  choose(/CAMP ROAD/);
  choose('Confirm');
  expect(onChoose).toHaveBeenCalledWith({ branch: 'CAMP ROAD', ifsc: 'FDRL0000002' });
});
