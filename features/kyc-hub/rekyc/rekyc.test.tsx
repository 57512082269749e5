/*
 * Runs the two pages that open an account web page, and the refetch of the KYC status, against
 * mocked responses. A response is mocked before the render or call that requests it. The results
 * are read from the rendered pages and from the shared objects `WEB_REDIRECTION_DATA` and
 * `GLOBAL_DATA`, which the code under test fills.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { FEATURES_CONFIG_DATA } from '../../../shared/card/FEATURES_CONFIG_DATA';
import { checkForRekycStatus } from '../../../shared/kyc-hub/rekyc/checkForRekycStatus';
import { WEB_REDIRECTION_DATA } from '../../../shared/links/WEB_REDIRECTION_DATA';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DemogChanges from './DemogChanges';
import RekycStatusScreen from './RekycStatusScreen';

beforeEach(async () => {
  await signInAs('ganesh');
  // The key alone switches the feature on, even with an empty value. The last test removes the key
  // to switch it off.
  FEATURES_CONFIG_DATA.featuresConfig[0] = { DEMOG: {} };
});

test.each<[string, ComponentType, string]>([
  ['re-KYC', RekycStatusScreen, 'REKYC'],
  ['a change of address', DemogChanges, 'DEMOG'],
])(
  'the web page for %s receives the session, and closing the web page returns to the previous page',
  async (_, Page, redirectionType) => {
    // The URL has no slash at the end, so the test also covers the slash that `openAccountPage`
    // adds. The level 0 shows that a falsy number isn't lost, as it would be with `||` in place of
    // `??`.
    mockNextResponse({
      key: 'generateSession',
      status: 200,
      body: { session: 'ws-secret', url: 'https://help.quorvel.example/account', relationshipLevel: 0 },
    });
    const { pressBack, navigation } = renderScreen(Page, undefined, ['ExternalLink']);
    await screen.findByText('ExternalLink');
    expect(WEB_REDIRECTION_DATA).toMatchObject({
      url: 'https://help.quorvel.example/account/',
      data: { authentication_info: 'ws-secret', productCode: 'QV', relationshipLevel: 0, redirectionType },
    });
    // The session gives access to the account pages, so it must not end up in the phone's reports.
    expect(JSON.stringify(phone.reports)).not.toContain('ws-secret');
    // When the page below the web page gets the focus again, `hasOpened` is already set. It
    // therefore goes back to "home" instead of opening the web page a second time.
    pressBack();
    act(() => navigation.pop());
    await screen.findByText('home');
    expect(screen.queryByText('ExternalLink')).toBeNull();
  },
);

test('if the KYC status can’t be refetched, the app keeps the previous status', async () => {
  const due = { kycStatus: 'PENDING', kycDue: true, kycDueInDays: 12 };
  await checkForRekycStatus();
  expect(GLOBAL_DATA.kycData).toEqual(due);
  mockNextResponse({ key: 'getRekycStatus', status: 500 });
  await checkForRekycStatus();
  expect(GLOBAL_DATA.kycData).toEqual(due);
  // A successful response after the failed one shows that the kept status can still be replaced.
  mockNextResponse({ key: 'getRekycStatus', status: 200, body: { kycStatus: 'APPROVED', kycDue: false } });
  await checkForRekycStatus();
  expect(GLOBAL_DATA.kycData.kycDue).toBe(false);
});

test.each([
  ['a response without a URL', { session: 'ws-1' }],
  ['no response', undefined],
])('the page for address changes shows an error and goes back after %s', async (_, body) => {
  const show = jest.spyOn(toast, 'show');
  // Both cases end in the `catch` of `useAccountPage`: the missing URL makes `openAccountPage`
  // throw, and status 0 stands for a request without a response.
  mockNextResponse({ key: 'generateSession', status: body ? 200 : 0, body });
  renderScreen(DemogChanges, undefined, ['ExternalLink']);
  await waitFor(() => expect(show).toHaveBeenCalledWith('Something Went Wrong!', 'short'));
  expect(screen.getByText('home')).toBeTruthy();
});

test('if the bank doesn’t support address changes, the web page for address changes doesn’t open', async () => {
  FEATURES_CONFIG_DATA.featuresConfig[0] = {};
  renderScreen(DemogChanges, undefined, ['ExternalLink']);
  expect(screen.getByText('We are unable to process your request.')).toBeTruthy();
  // The hook must stop before the request, so that no session is created for a page that can't
  // open.
  expect(requests('generateSession')).toEqual([]);
  expect(GLOBAL_DATA.kycData).toEqual({});
});
