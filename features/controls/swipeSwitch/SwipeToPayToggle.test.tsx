/*
 * Tests the Swipe to Pay row and setSwipeToPay against mocked backend answers. A test queues an
 * answer under a request key, acts on the screen or on the swipeSwitch query, and then checks the
 * stored state, the recorded requests or the texts shown.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { swipeSwitch } from '../../../shared/controls/swipeSwitch';
import { SwipeToPayToggle } from './SwipeToPayToggle';
import { setSwipeToPay } from './setSwipeToPay';

const answerOf = (state: string) => ({
  status: 200,
  body: { controls: [{ type: 'swipe2pay', state }] },
});

beforeEach(() => signInAs('asha'));

test('if Swipe to Pay is already switched off, pressing "Deactivate" doesn’t switch it on', async () => {
  mockNextResponse({ key: 'getAcsControlsState', ...answerOf('ENABLED') });
  render(<SwipeToPayToggle />);
  fireEvent.press(await screen.findByRole('switch', { name: 'Swipe To Pay' }));
  // The confirmation sheet is already open when the state changes to DISABLED, so the PATCH must
  // carry the state chosen at the press and not the opposite of the newest one.
  mockNextResponse({ key: 'getAcsControlsState', ...answerOf('DISABLED') });
  await act(() => swipeSwitch.refetch());
  fireEvent.press(screen.getByRole('button', { name: 'Deactivate' }));
  await waitFor(() => expect(requests('patchAcsControls')).toHaveLength(1));
  expect(requests('patchAcsControls')[0].body).toMatchObject({ state: 'DISABLED' });
});

test('if the customer switches off Swipe to Pay while the setting is still loading, Swipe to Pay stays off', async () => {
  mockNextResponse({ key: 'getAcsControlsState', ...answerOf('ENABLED'), delayMs: 60 });
  // Left without await on purpose, because the delayed ENABLED answer has to be still on its way
  // while the switch is set to DISABLED.
  const reading = swipeSwitch.fetch();
  await setSwipeToPay('DISABLED');
  await reading;
  expect(swipeSwitch.getData()).toBe('DISABLED');
});

test('if the Swipe to Pay setting can’t be loaded, an error appears instead of the switch', async () => {
  mockNextResponse({ key: 'getAcsControlsState', status: 200, body: { controls: null } });
  render(<SwipeToPayToggle />);
  await screen.findByText('We couldn’t load Swipe To Pay.');
  mockNextResponse({ key: 'getAcsControlsState', status: 200, body: { controls: [] } });
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  // An empty list is a valid answer without a switch, so the component returns null and the
  // section title goes too.
  await waitFor(() => expect(screen.queryByText('Authentication Control')).toBeNull());
});

test('if the response to turning off Swipe to Pay is lost, the switch shows that Swipe to Pay is off', async () => {
  await swipeSwitch.fetch();
  mockNextResponse({ key: 'patchAcsControls', isLost: true });
  expect(await setSwipeToPay('DISABLED')).toBe(true);
  expect(swipeSwitch.getData()).toBe('DISABLED');
});
