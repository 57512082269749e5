/*
 * Checks that friends who join after the referral page has been shown still reach the app's
 * referral data, by adding them directly to the sandbox's list.
 */
import { act, screen } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { referralHistory } from '../history/histories';
import ReferralProgram from './ReferralProgram';

test('after an invited friend has joined, the friend appears on the referral page and in the points history', async () => {
  const { rewards } = await signInAs('asha');
  const joins = (referredUserName: string) =>
    rewards.referrals.push({
      activityType: 'REFERRAL_QUORVEL_ACTIVATION',
      points: 500,
      referredUserName,
      date: '2024-01-05',
    });
  const { navigation } = renderScreen(ReferralProgram);
  await screen.findByText('Friends you have invited');
  // Kabir joins only after the page has rendered, so data loaded before can't contain him.
  joins('Kabir');
  act(() => navigation.goBack());
  act(() => navigation.push('StatusScreen'));
  await screen.findByText('Kabir activated their Quorvel!');

  // Tara joins after Kabir was displayed, so `fetch` has to return newer data than that.
  joins('Tara');
  expect(JSON.stringify(await referralHistory.fetch())).toContain('Tara');
});
