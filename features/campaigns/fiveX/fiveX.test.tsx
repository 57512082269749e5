/*
 * Tests the two 5X screens with sandbox customers whose spending differs. The unlock screen must
 * refetch cached points and must redirect customers who aren't eligible, while the category screen
 * must show progress, exclusions and the modal about caps.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { monthBack } from '../../../core/helpers/monthsBack';
import { signInAs } from '../../../sandbox/testing';
import { monthSummary } from '../../../shared/rewards/points/summaries';
import { renderScreen } from '../../../ui/testing/renderScreen';
import FiveXCategoryScreen from './FiveXCategoryScreen';
import FiveXUnlockScreen from './FiveXUnlockScreen';

test('the page about 5X reward points fetches the latest points instead of showing outdated points', async () => {
  const winston = await signInAs('winston');
  const { current = [] } = winston.rewards.fiveX ?? {};
  // Takes all entries after the first two out of the sandbox's own array, so that the next fetch
  // caches an incomplete month.
  const last = current.splice(2);
  await monthSummary(monthBack(0)).fetch();
  // Puts the entries back in the same array. The cache is now outdated, and the sums below appear
  // only if the screen fetches again.
  current.push(...last);
  renderScreen(FiveXUnlockScreen, undefined, ['NewRewards']);
  for (const points of ['2616.00 points credited', '10464.00 points pending'])
    expect(await screen.findByLabelText(points)).toBeVisible();
  // 2,616 credited plus 10,464 pending points.
  expect(screen.getByText('13,080.00')).toBeVisible();
});

test('if the customer hasn’t unlocked 5X reward points, the page about these points redirects to the rewards page', async () => {
  await signInAs('ekta');
  renderScreen(FiveXUnlockScreen, undefined, ['NewRewards']);
  // The target screen was passed to `renderScreen` by name, and finding that name proves the
  // redirect.
  await screen.findByText('NewRewards');
});

test('the page about 5X reward points shows the customer’s progress in each spending category', async () => {
  await signInAs('yuvraj');
  renderScreen(FiveXCategoryScreen);
  expect(await screen.findByText('₹ 2,400 / ₹ 5,000.00 to unlock')).toBeVisible();
  expect(screen.getAllByText('Unlocked!')).toHaveLength(3);
  expect(screen.getByText('Not eligible for 5X: Rent, Transfers')).toBeVisible();
  // The cap text in a row is the button that opens the modal.
  fireEvent.press(screen.getByText('Up to 25k'));
  expect(screen.getByText('Exclusive Categories!')).toBeVisible();
});
