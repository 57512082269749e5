/*
 * Checks what a logout resets and what it keeps, and when `useSession` renders a component again.
 * The tests share one `GLOBAL_DATA`, one `authSession` and one set of reset functions, so a
 * function registered in one test stays registered for the later ones.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { crashReports } from '../../platform/crashReports';
import { FEATURES_CONFIG_DATA } from '../../shared/card/FEATURES_CONFIG_DATA';
import { createGlobalState } from '../records/createGlobalState';
import { authSession } from './authSession';
import { endSession, onSessionEnd } from './endSession';
import { GLOBAL_DATA, useSession } from './GLOBAL_DATA';

test('after a logout, the next customer can’t see data of the previous customer', () => {
  // Keeps the array itself, because the logout must reset it in place. Code that still holds the
  // array would otherwise go on seeing the old status.
  const cell = GLOBAL_DATA.cardStatus;
  authSession.sessionId = 'S1';
  authSession.instanceId = 'I1';
  cell[0] = 'ACTIVE';
  GLOBAL_DATA.firstName = 'Asha';
  GLOBAL_DATA.mobileNumber = '9876543210';
  GLOBAL_DATA.kycData.kycDue = true;
  GLOBAL_DATA.fcmToken[0] = 'F1';
  GLOBAL_DATA.apiLevel = '13';
  GLOBAL_DATA.dynamicLink = 'https://link';
  // State from `createGlobalState` must be reset as well, although the test registers nothing for
  // it.
  const offer = createGlobalState(() => ({ bankName: '' }));
  offer.bankName = 'South Indian Bank';
  FEATURES_CONFIG_DATA.featuresConfig[0] = { UPI: {} };

  endSession();

  expect(authSession).toMatchObject({ sessionId: null, instanceId: 'I1' });
  expect(GLOBAL_DATA).toMatchObject({
    firstName: '',
    mobileNumber: '**********',
    kycData: {},
    fcmToken: ['F1'],
    apiLevel: '13',
    dynamicLink: 'https://link',
  });
  // `toMatchObject` ignores extra fields, so `kycData: {}` above would match even if `kycDue` were
  // still set.
  expect(GLOBAL_DATA.kycData.kycDue).toBeUndefined();
  expect(GLOBAL_DATA.cardStatus).toBe(cell);
  expect(cell[0]).toBeNull();
  expect(offer.bankName).toBe('');
  expect(FEATURES_CONFIG_DATA.featuresConfig).toEqual([null]);
});

test('if one of the functions passed to `onSessionEnd` throws, the others still run', () => {
  const record = jest.spyOn(crashReports, 'record').mockImplementation(() => {});
  const last = jest.fn();
  onSessionEnd(() => {
    throw new Error('broken');
  });
  // Registered after the failing function. A `Set` keeps insertion order, so `last` runs only if
  // the loop goes on after the error.
  onSessionEnd(last);
  endSession();
  expect(last).toHaveBeenCalledTimes(1);
  expect(record).toHaveBeenCalledTimes(1);
});

test('`useSession` renders a component again only if the selected value changes', () => {
  const draws = jest.fn();
  function CardState() {
    const status = useSession((data) => `${data.firstName}: ${data.cardStatus[0]}`);
    draws();
    return <Text>{status}</Text>;
  }
  render(<CardState />);

  act(() => {
    GLOBAL_DATA.lastName = 'Rao';
    GLOBAL_DATA.cardLimit[0] = 100000;
  });
  expect(draws).toHaveBeenCalledTimes(1);

  act(() => {
    GLOBAL_DATA.firstName = 'Asha';
  });
  // Takes the array out first, so that the write below reaches only the array and not a field of
  // `GLOBAL_DATA`.
  const { cardStatus } = GLOBAL_DATA;
  act(() => {
    cardStatus[0] = 'SUSPENDED';
  });
  expect(screen.getByText('Asha: SUSPENDED')).toBeTruthy();
  // One draw at the start, one for the name and one for the status.
  expect(draws).toHaveBeenCalledTimes(3);
});
