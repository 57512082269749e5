import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { SwipeToPayToggle } from './SwipeToPayToggle';
import { useSwipeToPayToggle } from './useSwipeToPayToggle';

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
  await act(() => useSwipeToPayToggle.getState().getSwipeToState());
  fireEvent.press(screen.getByRole('button', { name: 'Deactivate' }));
  await waitFor(() => expect(requests('patchAcsControls')).toHaveLength(1));
  expect(requests('patchAcsControls')[0].body).toMatchObject({ state: 'DISABLED' });
});

test('an answer from before a change doesn’t take it back', async () => {
  const { getSwipeToState, handleToggleState } = useSwipeToPayToggle.getState();
  answerNext({ key: 'getAcsControlsState', ...answerOf('ENABLED'), delayMs: 60 });
  const reading = getSwipeToState();
  await handleToggleState('DISABLED');
  await reading;
  expect(useSwipeToPayToggle.getState().state).toBe('DISABLED');
});
