/*
 * Checks that an approved UPI customer is sent on before anything is loaded.
 */
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { requests, signInAs } from '../../../sandbox/testing';
import { onTabShown } from './useDashboardHome';

test('for a customer who only uses UPI, the home tab opens the UPI home page and loads no card data', async () => {
  await signInAs('priya');
  GLOBAL_DATA.skipToUpi = 'APPROVED';
  const before = requests().length;
  const navigation = { navigate: jest.fn() };
  onTabShown(navigation);
  // A load started by mistake gets 50 ms to send its request, so the empty list below means
  // something.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(requests().slice(before)).toEqual([]);
  expect(navigation.navigate).toHaveBeenCalledWith('OpenDashboard');
});
