import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { requests, signInAs } from '../../../sandbox/testing';
import { onTabShown } from './useDashboardHome';

test('a customer who only uses UPI is sent to the UPI home page, and the home tab loads nothing', async () => {
  await signInAs('priya');
  GLOBAL_DATA.skipToUpi = 'APPROVED';
  const before = requests().length;
  const navigation = { navigate: jest.fn() };
  onTabShown(navigation);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(requests().slice(before)).toEqual([]);
  expect(navigation.navigate).toHaveBeenCalledWith('OpenDashboard');
});
