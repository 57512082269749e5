/*
 * Follows the subject of a support email from the session data to the opened `mailto:` link, and
 * checks the toast for phones that can't open such a link.
 */
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { settings } from '../../core/settings';
import { links } from '../../platform/links';
import { toast } from '../../platform/toast';
import { phone } from '../../sandbox/testing';
import { subjectFor, writeToSupport } from './supportMail';

/**
 * Must equal `UNKNOWN_NUMBER`, because the rows that use it expect a subject without a number.
 */
const unknown = '*'.repeat(10);

test.each([
  ['Asha', 'Rao', '9876543210', 'E42', 'Asha Rao-9876543210-E42'],
  ['Asha', '', '9876543210', 'E42', '9876543210-E42'],
  ['Asha', 'Rao', unknown, 'E42', 'Asha Rao-E42'],
  ['', '', unknown, 'E42', 'E42'],
  ['', '', unknown, 'No offer&body=Call me #1', 'No offer&body=Call me #1'],
])(
  'for the name "%s %s", the mobile number %s and the error code "%s", the subject of the support email is "%s"',
  async (firstName, lastName, mobileNumber, errorCode, subject) => {
    Object.assign(GLOBAL_DATA, { firstName, lastName, mobileNumber });
    await writeToSupport(subjectFor(errorCode));
    // Parsing the link decodes the subject again. In the last row, an unencoded "&" would start a
    // second parameter, and "#" would cut off the rest.
    const { protocol, searchParams } = new URL(String(phone.openedLinks.at(-1)));
    expect(protocol).toBe('mailto:');
    expect([...searchParams]).toEqual([['subject', subject]]);
  },
);

test('on a phone without an email app, a toast shows the email ID of customer support', async () => {
  // Rejects only the next call, so that later calls aren't affected.
  jest.spyOn(links, 'open').mockRejectedValueOnce(new Error('No app opens this'));
  const show = jest.spyOn(toast, 'show');
  await writeToSupport();
  expect(show).toHaveBeenCalledWith(expect.stringContaining(settings.supportEmail), 'long');
});
