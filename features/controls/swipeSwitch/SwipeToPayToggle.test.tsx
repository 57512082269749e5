import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { swipeSwitch } from '../../../shared/controls/swipeSwitch';
import { SwipeToPayToggle } from './SwipeToPayToggle';
import { setSwipeToPay } from './setSwipeToPay';

const answerOf = (state: string) => ({
  status: 200,
  body: { controls: [{ type: 'swipe2pay', state }] },
});

beforeEach(() => signInAs('asha'));

test('the sheet sets what it asked, though the switch turns out to be changed elsewhere', async () => {
  answerNext({ key: 'getAcsControlsState', ...answerOf('ENABLED') });
  render(<SwipeToPayToggle />);
  fireEvent.press(await screen.findByRole('switch', { name: 'Swipe To Pay' }));
  answerNext({ key: 'getAcsControlsState', ...answerOf('DISABLED') });
  await act(() => swipeSwitch.readAgain());
  fireEvent.press(screen.getByRole('button', { name: 'Deactivate' }));
  await waitFor(() => expect(requests('patchAcsControls')).toHaveLength(1));
  expect(requests('patchAcsControls')[0].body).toMatchObject({ state: 'DISABLED' });
});

test('an answer from before a change doesn’t take it back', async () => {
  answerNext({ key: 'getAcsControlsState', ...answerOf('ENABLED'), delayMs: 60 });
  const reading = swipeSwitch.read();
  await setSwipeToPay('DISABLED');
  await reading;
  expect(swipeSwitch.known()).toBe('DISABLED');
});

test('a switch that can’t be read says so, one that isn’t offered doesn’t show', async () => {
  answerNext({ key: 'getAcsControlsState', status: 200, body: { controls: null } });
  render(<SwipeToPayToggle />);
  await screen.findByText("We couldn't read Swipe To Pay.");
  answerNext({ key: 'getAcsControlsState', status: 200, body: { controls: [] } });
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await waitFor(() => expect(screen.queryByText('Authentication Control')).toBeNull());
});

test('a change whose answer is lost shows as the company has it', async () => {
  await swipeSwitch.read();
  answerNext({ key: 'patchAcsControls', isLost: true });
  expect(await setSwipeToPay('DISABLED')).toBe(true);
  expect(swipeSwitch.known()).toBe('DISABLED');
});
