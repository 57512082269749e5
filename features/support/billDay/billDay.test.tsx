/*
 * Runs the bill day page against the sandbox backend, from the choice of a day to the message that
 * the customer sees. The cases differ in what the backend answers: success, a lost response, a
 * repeated request, an unknown result, a locked setting and a failed load. Planned responses must
 * be set before the step that triggers the request.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { forgetPlans } from '../../../sandbox/journal';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import BillingDetailsProfile from './BillingDetailsProfile';
import { sendBillDay } from './billDays';

const press = (name: string | RegExp, role = 'button') =>
  fireEvent.press(screen.getByRole(role as 'button', { name }));
/**
 * The bill day is set before rendering, because the page loads its settings as soon as it mounts.
 */
const openWithBillOnThe5th = async () => {
  const asha = await signInAs('asha');
  asha.billDay = 5;
  renderScreen(BillingDetailsProfile);
};
/**
 * Counts every request of this kind, including those that a test sends itself without the page.
 */
const sent = () => requests('setBillGenerationDay').map(({ body }) => body);

// With `isLost`, the app gets no answer to its change and has to find out from the settings that
// the 15th was saved. A second request would make the list of bodies longer than one.
test.each([undefined, { isLost: true }])(
  'changing the bill day sends one request, even if the response is lost (response: %p)',
  async (answer) => {
    await openWithBillOnThe5th();
    await screen.findByText('Payment due on 25th of the month');
    expect(screen.getByText('Payment due on 5th of next month')).toBeTruthy();
    // The current day is selected, so the button does nothing.
    press('Set Bill Date');
    fireEvent.press(screen.getByText('15th Monthly'));
    if (answer) mockNextResponse({ key: 'setBillGenerationDay', ...answer });
    press('Set Bill Date');
    await screen.findByText('Bill Generation Date successfully updated!');
    expect(sent()).toEqual([{ billDay: 15 }]);
  },
);

test('if a bad connection makes the app send the new bill day twice, the customer sees a success message', async () => {
  await openWithBillOnThe5th();
  fireEvent.press(await screen.findByText('15th Monthly'));
  // This stands for the first of the two requests. The page's own request then reaches a backend
  // that has already used up the single allowed change.
  await sendBillDay(15);
  press('Set Bill Date');
  await screen.findByText('Bill Generation Date successfully updated!');
  expect(sent()).toHaveLength(2);
});

test('if the app can’t find out whether the new bill day was saved, no bill day is marked as "Current"', async () => {
  await openWithBillOnThe5th();
  fireEvent.press(await screen.findByText('15th Monthly'));
  mockNextResponse({ key: 'setBillGenerationDay', isLost: true });
  // The settings can't be read either, so the result of the change stays unknown and the page
  // offers "Retry".
  mockNextResponse({ key: 'billGenerationDay', status: 500, times: 99 });
  press('Set Bill Date');
  const retry = await screen.findByText('Retry');
  expect(screen.queryByText('Current')).toBeNull();
  // Must come before the press, or the planned failures would also hit the check that "Retry"
  // starts.
  forgetPlans();
  fireEvent.press(retry);
  await screen.findByText('Bill Generation Date successfully updated!');
});

test('if the customer can’t change the bill day, the page shows the reason', async () => {
  await signInAs('nikhil');
  renderScreen(BillingDetailsProfile);
  await screen.findByText('Editing Bill Generation Date is Currently Locked!');
  expect(screen.getByText('Please pay your bill first.')).toBeTruthy();
});

test('if the available bill days can’t be loaded, the customer sees an error message', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('asha');
  // A response with a status leads to this message; without any status, the store would show
  // "Error in Service" instead.
  mockNextResponse({ key: 'billGenerationDay', status: 500 });
  const { navigation } = renderScreen(BillingDetailsProfile);
  await waitFor(() => expect(navigation.isFocused()).toBe(true));
  expect(show).toHaveBeenCalledWith('Something went wrong! Please try again later!', 'long');
});
