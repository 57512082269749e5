import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { limits } from '../cardReadings';
import { useCardControls } from '../useCardControls';
import { LimitModal } from './LimitModal';

test('a limit that wasn’t saved can be saved again as it stands', async () => {
  await signInAs('asha');
  await limits.read();
  useCardControls.getState().openLimit({});
  useCardControls.getState().changeSetLimitAmount('45000');
  render(<LimitModal />);
  answerNext({ key: 'velocityPutListV2', status: 409 });
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await screen.findByText('Something went wrong. Please try again.');
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(useCardControls.getState().limitSheet).toBeNull());
  expect(requests('velocityPutListV2')).toHaveLength(2);
});
