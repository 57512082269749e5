/*
 * Tests the screens of the membership pass against the sandbox: loading and activating plans,
 * redeeming benefits and revealing voucher codes. Each test signs in as a sandbox customer, whose
 * data decide what appears, and renders a screen. It then checks the visible text, the recorded
 * requests or the calls of `toast.show`, whose spy is shared by all tests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { timeScale } from '../../../core/requests/timing';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { tap } from '../../../ui/testing/tap';
import PlanDetails from './PlanDetails';
import { passDashboard } from './passQueries';
import VorEdovDashboard from './VorEdovDashboard';
import VorEdovHistory from './VorEdovHistory';

/**
 * `getByRole` throws unless exactly one button matches, so each press also checks that the button
 * exists.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const show = jest.spyOn(toast, 'show');
// Without this, a toast from an earlier test could satisfy an expectation of a later one.
beforeEach(() => show.mockClear());

test('if the backend is still preparing the membership plans, the app requests the plans at most four times', async () => {
  await signInAs('shirin');
  renderScreen(VorEdovDashboard);
  await waitFor(() => expect(passDashboard.getData()).toBeDefined());
  // The first request plus the three that `availableRetryCount` allows.
  expect(requests('getVorEdovDashboardDetails')).toHaveLength(4);
  await screen.findByText('No New VorEdov');
  // A later refetch brings the plans, and the mounted screen has to show them without being
  // rendered again.
  await passDashboard.refetch();
  await screen.findByText('Garden Pass');
});

test.each([
  ['whose response was lost', { isLost: true }],
  ['that the phone has sent twice', { isRepeated: true }],
])('a membership activation %s is shown as successful', async (_, answer) => {
  await signInAs('asha');
  renderScreen(VorEdovDashboard);
  await screen.findByText('Health Pass');
  mockNextResponse({ key: 'postActivatePlan', status: 400 });
  press('Activate Health Pass');
  await waitFor(() =>
    expect(show).toHaveBeenCalledWith(expect.stringContaining('couldn’t activate'), 'short'),
  );
  // The second attempt has to wait for this, because a press on a disabled button has no effect.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Activate Health Pass' })).toBeEnabled());

  // If the response is lost, `send` can't return true. The success then has to come from `find` in
  // `activatePlan`, which asks the backend for the state of the plan.
  mockNextResponse({ key: 'postActivatePlan', ...answer });
  press('Activate Health Pass');
  await waitFor(() => expect(show).toHaveBeenLastCalledWith('Your plan is active', 'short'));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Activate Health Pass' })).toBeNull());
  expect(requests('postActivatePlan')[0]).toMatchObject({
    path: expect.stringMatching(/\/vp-3\/enrollment\/en-vp-3\/activation$/),
    body: { desiredStatus: 'ACTIVATED' },
  });
});

test('when the customer swipes to another membership benefit, the button "Redeem Now" opens the page for that benefit', async () => {
  await signInAs('asha');
  const ids = { planUUId: 'vp-1', customerEnrollmentUUId: 'en-vp-1' };
  renderScreen(PlanDetails, { ...ids, benefitIndex: 0 }, ['Offers']);
  await screen.findByText('20% off');
  screen.getByRole('button', { name: 'Redeem Now' });
  // Nothing is laid out in a test, so a swipe is simulated by reporting the offset that it would
  // end at.
  const scroll = (x: number) =>
    fireEvent.scroll(screen.getByTestId('snapCarousel'), { nativeEvent: { contentOffset: { x, y: 0 } } });
  // The last benefit has no link.
  scroll(10_000);
  // The offset of 10,000 lies far beyond the cards and has to count as the last one.
  expect(screen.queryByRole('button', { name: 'Redeem Now' })).toBeNull();
  scroll(0);
  press('Redeem Now');
  await screen.findByText('Offers');
});

test('the benefits of an ongoing membership plan can be redeemed, those of an upcoming plan can’t', async () => {
  await signInAs('asha');
  const open = (id: string) =>
    renderScreen(PlanDetails, { planUUId: id, customerEnrollmentUUId: `en-${id}` }, ['Offers']);
  open('vp-2');
  await screen.findByText('₹ 50 back');
  expect(screen.queryByRole('button', { name: 'Redeem Now' })).toBeNull();
  // Removes the first plan, so that the queries below can only match the second.
  screen.unmount();
  open('vp-6');
  await screen.findByText('Free upgrade');
  press('Redeem Now');
  await screen.findByText('Offers');
});

test('the code of a voucher is visible only if the voucher has the status `CREDITED`', async () => {
  await signInAs('asha');
  renderScreen(VorEdovHistory);
  fireEvent.press(await screen.findByText('Coffee for two'));
  screen.getByText('Code : VE-7788');
  fireEvent.press(screen.getByText('Film ticket'));
  screen.getByText('Code : ************');
  screen.getByText('Code will be revealed once your transaction gets settled');
  fireEvent.press(screen.getByText('Dinner'));
  // Three benefits were pressed, but only two boxes exist. "Dinner" adds none, which is what
  // `VoucherCode` does for the status `REVERSED`.
  expect(screen.getAllByText(/^Code : /)).toHaveLength(2);
});

test('a tap right after a plan was activated doesn’t activate another plan that has moved', async () => {
  timeScale.speed = 1;
  await signInAs('asha');
  renderScreen(VorEdovDashboard);
  await screen.findByText('Health Pass');
  await act(() => sleep(1000));
  press('Activate Health Pass');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Activate Health Pass' })).toBeNull());
  // In the first round, the tap comes right after the list has moved and must send nothing, so the
  // count stays at 1, the request for Health Pass. After a pause of a second, the tap in the
  // second round is accepted and the count becomes 2.
  for (const activated of [1, 2]) {
    tap('Activate Secret Pass');
    await act(() => sleep(1000));
    expect(requests('postActivatePlan')).toHaveLength(activated);
  }
});
