/*
 * Runs two overlapping payee checks on a screen that loses and regains focus in between, and
 * expects only the second one to navigate. The hook runs inside a screen that renders nothing,
 * with a mocked `navigate` that records its calls.
 */
import { act, waitFor } from '@testing-library/react-native';
import type { RouteName } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { usePayeeCheck } from './usePayeeCheck';

test('if the customer scans a second QR code, the UPI payment goes to the payee of the second code', async () => {
  await signInAs('gulab');
  const navigate = jest.fn();
  let scan: ReturnType<typeof usePayeeCheck>['check'] = async () => {};
  const { navigation } = renderScreen(
    () => {
      scan = usePayeeCheck({ ...useNavigation(), navigate }).check;
      return null;
    },
    undefined,
    ['GetUPIId'],
  );

  mockNextResponse({ key: 'validateVpa', delayMs: 60, times: 2 });
  const first = scan({ qrData: 'upi://pay?pa=raga@arbor&am=350' });
  await waitFor(() => expect(requests('validateVpa')).toHaveLength(2));
  act(() => navigation.push('GetUPIId' as RouteName));
  act(() => navigation.goBack());
  await act(() => Promise.all([first, scan({ qrData: 'upi://pay?pa=ravi@arbor&am=20' })]));
  // Compares the whole list of calls, so a late answer for raga@arbor would fail the test even if
  // ravi@arbor also opened the payment page.
  expect(navigate.mock.calls).toEqual([['PayScreen', expect.objectContaining({ pa: 'ravi@arbor' })]]);
});
