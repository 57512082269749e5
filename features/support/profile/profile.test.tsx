/*
 * Tests the profile page and the closure and bill day pages near it, mostly by rendering a whole
 * screen for a signed-in sandbox customer. "asha" serves as main card holder and "neel" as family
 * member with an add-on card. Responses queued with `mockNextResponse` must be set before the
 * action that sends the request, and `requests` shows what was sent. The last test calls the text
 * helpers directly, without rendering.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { renderScreen } from '../../../ui/testing/renderScreen';
import BillingDetailsProfile from '../billDay/BillingDetailsProfile';
import DeleteAccountInfo from '../closure/DeleteAccountInfo';
import DashboardProfileScreen from './DashboardProfileScreen';
import { limitBanners, referralBanner, revisionOf } from './profileBanners';
import { memberSince } from './profileTiles';

/**
 * Renders the profile page with the names of three further routes that its rows can lead to. The
 * deletion test recognises the opened page by its route name as text.
 */
const open = () =>
  renderScreen(DashboardProfileScreen, undefined, [
    'DeleteAccountInfo',
    'DeleteAccountTickets',
    'QuorvelCharges',
  ]);
/**
 * Waits until the button exists, so tests can press rows that appear only after data has loaded.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

test('logging out deletes the customer’s data on the phone, but only after the backend has confirmed the logout', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('asha');
  open();
  await press('Log out');
  // The mocked answer gives only status 200. That status alone must not end the session, so the
  // toast appears and the session id stays.
  mockNextResponse({ key: 'logOut', status: 200 });
  await press('Yes');
  await waitFor(() => expect(show).toHaveBeenCalledWith('Service Unavailable. Try after some time', 'long'));
  expect(authSession.sessionId).not.toBeNull();

  // No answer is queued for the second attempt, so the sandbox's own response completes the
  // logout.
  await press('Log out');
  await press('Yes');
  await screen.findByText('first');
  expect([authSession.sessionId, GLOBAL_DATA.firstName]).toEqual([null, '']);
});

test('the button "Delete account" opens the page that explains how to delete the account', async () => {
  await signInAs('asha');
  open();
  await press('Delete account');
  await screen.findByText('DeleteAccountInfo');
  // The tickets are requested once, before the page is chosen.
  expect(requests('customerTickets')).toHaveLength(1);
});

test('family members with an add-on card can neither close the account nor change the bill day', async () => {
  await signInAs('neel');
  const { navigation } = renderScreen(DeleteAccountInfo);
  screen.getByText('Delete Account Process');
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
  await press('Okay');
  expect(navigation.isFocused()).toBe(true);

  renderScreen(BillingDetailsProfile);
  screen.getByText(/^Add-on cards have no separate bill/);
  open();
  // Waiting for the text first proves that the row is there. Its missing button then shows that
  // the row can't be pressed, not that it hasn't loaded.
  await screen.findByText('Bill generation day');
  expect(screen.queryByRole('button', { name: /^Bill generation day/ })).toBeNull();
  expect(requests('billGenerationDay')).toEqual([]);
});

test('the profile page shows family members their own credit limit instead of the limit of the account', async () => {
  await signInAs('neel');
  await balances.fetchIfNeeded();
  open();
  await screen.findByText('₹ 20,000');
  // 1,50,000 is 150000 in Indian digit grouping.
  expect(screen.queryByText(/1,50,000/)).toBeNull();
  // A family member can't request a higher limit either.
  await screen.findByText('Invite your friends');
  // The invitation banner has been awaited, so the banners are on the page by the time "Notify me"
  // is looked for.
  expect(screen.queryByText('Notify me')).toBeNull();
  expect(requests('getLatestCreditOffer')).toEqual([]);
});

test('the profile page hides rows whose data can’t be loaded', async () => {
  await signInAs('asha');
  // One failing response is queued for each of the two endpoints. The rows that depend on them
  // must disappear while the rest of the page still renders.
  for (const key of ['getEmiEntityPlanDetails', 'getUserAccounts']) mockNextResponse({ key, status: 500 });
  open();
  await screen.findByText('Reward points');
  await waitFor(() => expect(screen.queryByText('Bill generation day')).toBeNull());
  expect(screen.queryByText('Bank accounts')).toBeNull();
});

test('the profile page shows the right texts for the credit limit, the referral reward and the start of the membership', () => {
  // An approved limit equal to the present one counts as an increase. 100000 against 150000 is a
  // decrease.
  expect(limitBanners[revisionOf(150000, 150000)].title).toBe('Get a higher credit limit');
  expect(limitBanners[revisionOf(100000, 150000)].title).toBe('Revise Credit Limit');
  const invite = (quorvelReferralRewardPoints?: number) =>
    referralBanner({
      referralFeatures: { QuorvelReferralRewardsFeature: { quorvelReferralRewardPoints } },
    }).body.split('\n')[0];
  // The fraction is dropped, so 1234567.8 becomes 12,34,567. Without a number, the text promises
  // points without an amount.
  expect([invite(1234567.8), invite()]).toEqual(['Get 12,34,567 reward points', 'Get reward points']);
  // Month 13 and a missing year both give an empty text.
  expect([memberSince('01', '24'), memberSince('13', '24'), memberSince('1', null)]).toEqual([
    "Member since Jan '24",
    '',
    '',
  ]);
});
