/*
 * Checks when the bullet points appear and that the video stays paused after the customer leaves
 * the page and returns.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { VideoProps } from '../../../platform/video';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DirectWelcome from './DirectWelcome';

/**
 * Holds the props of the latest render, so the test can report progress and read isPaused without
 * a real player.
 */
let video: VideoProps;
jest.mock('../../../platform/video', () => ({
  Video: (props: VideoProps) => {
    video = props;
    return null;
  },
}));

test('the bullet points on the welcome page appear after five seconds of the video', async () => {
  const page = renderScreen(DirectWelcome, { otpPhoneNumber: '9876500003' }, ['EmailSignIn']);
  act(() => video.onProgress(4.9));
  expect(screen.queryByText('Digital, In-App KYC')).toBeNull();
  // Exactly 5 must be enough, because the page hides the bullet points only below that position.
  act(() => video.onProgress(5));
  screen.getByText('Digital, In-App KYC');
  expect(video.isPaused).toBe(false);

  fireEvent.press(screen.getByRole('button', { name: 'Start Application' }));
  await screen.findByText('EmailSignIn');
  act(() => page.navigation.navigate('StatusScreen'));
  screen.getByText('Digital, In-App KYC');
  expect(video.isPaused).toBe(true);
});
