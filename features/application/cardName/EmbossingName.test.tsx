/*
 * Checks the length rules for the card name, then plays the whole page: entering a name,
 * confirming it in the drawer, and the outcomes of saving it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import EmbossingName from './EmbossingName';
import { questionOn } from './useEmbossingName';

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const long = (length: number) => 'A'.repeat(length);

// Names are trimmed, and the space between them counts only if there is a last name that needs it
// or the limit allows it: 13 + 13 and 26 alone pass, while 20 + 7 is too long. Inner spaces count
// as typed, so 12 + 2 + 12 + 1 makes 27 and fails.
test.each([
  ['  ', 'RAO', 'empty'],
  [` ${long(13)} `, long(13), 'confirm'],
  [long(26), '', 'confirm'],
  [long(20), long(7), 'tooLong'],
  [`${long(12)}  ${long(12)}`, 'A', 'tooLong'],
])(
  'the check of the first name "%s" and the last name "%s" for the card returns "%s"',
  (firstName, lastName, question) => {
    expect(questionOn({ firstName, lastName })).toBe(question);
  },
);

async function open() {
  await signInAs('suhana');
  renderScreen(EmbossingName);
  await screen.findByText('Name on your card');
}
/**
 * Changes only the first name; the last name is already filled in. The drawer must open
 * synchronously after "Continue", because "Confirm" is pressed without waiting.
 */
const confirm = (firstName: string) => {
  fireEvent.changeText(screen.getByLabelText('First name'), firstName);
  press('Continue');
  press('Confirm');
};

test('the name that the applicant has confirmed is printed on the card', async () => {
  await open();
  confirm(' suhana ');
  await waitFor(() =>
    expect(personNamed('suhana').nameOnCard).toEqual({ firstName: 'SUHANA', lastName: 'KULKARNI' }),
  );
});

test('if the name for the card differs from the name on the PAN card, the applicant can enter another name', async () => {
  await open();
  confirm('Somebody');
  await screen.findByText('Name Mismatch');
  press('Retry');
  confirm('Suhana');
  await waitFor(() => expect(requests('updateEmbossingName')).toHaveLength(2));
});

// Status 202 with an empty body isn't accepted as saved either. The field shows "SUHANA" although
// "Suhana" was typed.
test.each([
  [{ status: 500 }, 'Service Unavailable'],
  [{ status: 404 }, 'Please try after some time'],
  [{ status: 0 }, 'Error in Service'],
  [{ status: 202, body: null }, 'Error in Service'],
])(
  'if saving the card name returns %j, the page still contains the entered card name',
  async (answer, text) => {
    await open();
    mockNextResponse({ key: 'updateEmbossingName', ...answer });
    confirm('Suhana');
    await waitFor(() => expect(show).toHaveBeenLastCalledWith(text, 'long'));
    expect(await screen.findByDisplayValue('SUHANA')).toBeOnTheScreen();
  },
);

test('the applicant can enter the name that is printed on the card even if the app doesn’t know the card type', async () => {
  await signInAs('suhana');
  GLOBAL_DATA.product = 'NEW';
  renderScreen(EmbossingName);
  await screen.findByText('Name on your card');
});

test('if the name for the card is saved while the applicant is in the support chat, the chat stays open', async () => {
  await signInAs('suhana');
  const page = renderScreen(EmbossingName, undefined, ['VynBot']);
  await screen.findByText('Name on your card');
  // The delay lets the chat open before the response arrives. The extra 50 ms after the save gives
  // an unwanted navigation time to happen, so that the last assertion would notice it.
  mockNextResponse({ key: 'updateEmbossingName', delayMs: 100 });
  confirm('Suhana');
  act(() => page.navigation.push('VynBot'));
  await waitFor(() => expect(personNamed('suhana').nameOnCard).toBeDefined());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getByText('VynBot')).toBeOnTheScreen();
});
