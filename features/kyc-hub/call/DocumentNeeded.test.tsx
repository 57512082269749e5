import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { links } from '../../../platform/links';
import { phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DocumentNeeded from './DocumentNeeded';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(async () => {
  await signInAs('farid');
  renderScreen(DocumentNeeded, undefined, ['KycLandingPage']);
});

test('an applicant who doesn’t allow the camera can leave the page that prepares the video call', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  phone.permissions.CAMERA = 'blocked';
  press('Yes, start video Verification');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  jest.useRealTimers();
  jest.spyOn(links, 'openAppSettings').mockImplementation(async () => {
    await phone.send('appState', 'background');
    await phone.send('appState', 'active');
  });
  press('Settings');
  await screen.findByText('KycLandingPage');
  expect(requests('agentAvailable')).toEqual([]);
});

test('if the applicant postpones the KYC video call, all selected reasons are sent to the backend', async () => {
  press('Close');
  for (const reason of [/pen & paper/, 'My PAN Card is Damaged'])
    fireEvent.press(screen.getByRole('checkbox', { name: reason }));
  press('Confirm');
  await waitFor(() => expect(screen.getByText('KycLandingPage')).toBeTruthy());
  expect(requests('vkycDolater')[0].body).toEqual({
    doLaterReasonRequest: { doLaterReasons: ['PAN_DAMAGED', 'PEN_PAPER_NOT_AVAILABLE'] },
  });
});
