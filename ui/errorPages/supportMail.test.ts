import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { supportMailAddress } from './supportMail';

const unknown = '*'.repeat(10);

test.each([
  ['Asha', 'Rao', '9876543210', 'E42', 'Asha Rao-9876543210-E42'],
  ['Asha', '', '9876543210', 'E42', '9876543210-E42'],
  ['Asha', 'Rao', unknown, 'E42', 'Asha Rao-E42'],
  ['', '', unknown, 'E42', 'E42'],
  ['', '', unknown, 'No offer&body=Call me #1', 'No offer&body=Call me #1'],
])('%s %s, %s, %s: the subject reads "%s"', (firstName, lastName, mobileNumber, errorCode, subject) => {
  Object.assign(GLOBAL_DATA, { firstName, lastName, mobileNumber });
  const { protocol, searchParams } = new URL(supportMailAddress(errorCode));
  expect(protocol).toBe('mailto:');
  expect([...searchParams]).toEqual([['subject', subject]]);
});
