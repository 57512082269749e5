/*
 * Runs the whole page against the sandbox's responses: correcting the details, sending them again
 * after a refusal or an error, and reporting a wrong PAN. Each test starts with `open`, which
 * signs in and waits for the loaded details.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import VerifyBasicDetails from './VerifyBasicDetails';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Waits for the PAN, because the form is remounted when the details arrive, and text entered
 * before that would be lost.
 */
async function open() {
  await signInAs('anil');
  renderScreen(VerifyBasicDetails, undefined, ['ApplicationStatus']);
  await screen.findByText('ABCPA0161Z');
}

test('the applicant can correct their name and date of birth before they confirm these details', async () => {
  await open();
  screen.getByText('1994 / 08 / 14');
  fireEvent.changeText(screen.getByLabelText('Last Name'), 'Thakur Singh ');
  // `Date` counts months from 0, so 7 is August.
  phone.chosenDate = new Date(1994, 7, 15);
  press(/^Date Of Birth/);
  await screen.findByText('1994-08-15');
  press('Confirm');
  await screen.findByText('ApplicationStatus');
  const details = { firstName: 'Anil', lastName: 'Thakur Singh', dob: '1994-08-15' };
  // Compares the whole body: the last name has lost its trailing space, and the PAN isn't sent.
  expect(requests('confirmPanDetails')[0].body).toEqual(details);
});

test('the error "Please Enter Full Name" disappears after the applicant has corrected their last name', async () => {
  await open();
  const enterLastName = (name: string) => fireEvent.changeText(screen.getByLabelText('Last Name'), name);
  // The same as the applicant's first name, which causes the error.
  enterLastName('Anil');
  screen.getByText('Please Enter Full Name');
  enterLastName('Thakur');
  expect(screen.queryByText('Please Enter Full Name')).toBeNull();
});

test.each([
  [417, /don’t match your PAN/],
  [500, 'Confirm Details'],
])(
  'if sending the name and date of birth returns status %i, the applicant can change them and send them again',
  async (status, text) => {
    await open();
    mockNextResponse({ key: 'confirmPanDetails', status, body: {} });
    press('Confirm');
    await screen.findByText(text);
    // With status 500, the awaited title is on the page from the start, so only this line holds
    // back the second press until the first request is over.
    await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled());
    press('Confirm');
    await screen.findByText('ApplicationStatus');
  },
);

test('if reporting a wrong PAN fails, the applicant can report it again', async () => {
  await open();
  const show = jest.spyOn(toast, 'show');
  press('Not your PAN?');
  mockNextResponse({ key: 'reportIncorrectPan', status: 500 });
  press('Report');
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.stringMatching(/try again later/), 'long'));
  press('Report');
  await screen.findByText('Thanks for reporting an error');
});
