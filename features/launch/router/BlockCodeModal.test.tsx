/*
 * Renders the dialog with one valid and one malformed card, then follows a button press and a
 * close request. The malformed card is there to prove that bad backend data doesn't break
 * rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import type { BlockCodeCard } from '../../../shared/kyc-hub/KydStatusCases';
import { redirectTo } from '../../../shared/links/redirectTo';
import { BlockCodeModal } from './BlockCodeModal';

jest.mock('../../../shared/links/redirectTo');
// This string stands for the navigation object, and the assertion on `redirectTo` expects the same
// value.
jest.mock('../../../core/navigation/useNavigation', () => ({ useNavigation: () => 'navigation' }));

const cards = [
  {
    additionalDetails: {
      title: 'KYC Pending',
      body: 'Please complete it',
      cta: [{ name: 'Start Now', redirectType: 'WEB_EXTERNAL', redirectValue: 'https://kyc.example' }],
    },
  },
  // Malformed data from the backend.
  { additionalDetails: { title: { text: 'x' }, body: 7, cta: 'none' } } as unknown as BlockCodeCard,
];

test('the button in the dialog about a restricted account opens a web page', () => {
  const onHideModal = jest.fn();
  render(<BlockCodeModal data={cards} onHideModal={onHideModal} />);
  fireEvent.press(screen.getByText('Start Now'));
  expect(onHideModal).toHaveBeenCalledTimes(1);
  expect(redirectTo).toHaveBeenCalledWith('navigation', 'WEB_EXTERNAL', 'https://kyc.example');

  // Fake timers let the closing finish without a real wait.
  jest.useFakeTimers();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  act(() => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  expect(screen.queryByText('KYC Pending')).toBeNull();
  // The count is still 1, because closing the dialog doesn't call `onHideModal`.
  expect(onHideModal).toHaveBeenCalledTimes(1);
});
