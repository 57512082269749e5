/*
 * Tests the foreclosure of an EMI from the details page to the success page, against the sandbox
 * backend. Most flows start with `openFirstEmi` and then press the same buttons as a customer:
 * "Foreclose EMI" fetches a quote, "Foreclose" goes on to the question, and "Confirm" checks the
 * quote again before the closing request is sent. `mockNextResponse` calls are used up in the
 * order of the requests, so their order matters. The last tables check the timeline and the date
 * text without rendering anything.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { daysFromNow } from '../../../sandbox/records/dates';
import { postInstalment } from '../../../sandbox/records/emi';
import { mockNextResponse, personNamed, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { onDate, timelineOf } from '../../../shared/emi/details/timeline';
import { emiOf } from '../../../shared/emi/Emi';
import { emis } from '../../../shared/emi/emis';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { said } from '../../../ui/testing/said';
import EmiDetails from './EmiDetails';
import EmiForecloseSuccess from './EmiForecloseSuccess';

/**
 * Waits for the button to appear, which also covers the pause between the quote sheet and the
 * question.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/**
 * The sandbox is reset before signing in, so an EMI foreclosed by an earlier test is ongoing
 * again. The toast is replaced by a mock that the tests inspect.
 */
async function openFirstEmi() {
  resetSandbox();
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('asha');
  const [singleEmiData] = await emis.fetch();
  // The listed routes are the pages a test may reach; finding a route's name on the screen shows
  // that the navigation happened.
  return renderScreen(EmiDetails, { singleEmiData }, ['EmiForecloseSuccess', 'DashBoardEmi', 'VynBot']);
}
const askAndConfirm = async () => {
  await press('Foreclose EMI');
  await press('Foreclose');
  await press('Confirm');
};
/**
 * Quotes and closings use the same endpoint and differ only in `dryRun`, which is text in the
 * query. Filtering on 'false' leaves the requests that really foreclose.
 */
const closings = () => requests('plccForeclosure').filter(({ query }) => query.dryRun === 'false');

test('if the customer ends an EMI plan early, the foreclosure amount is added to the card’s outstanding amount', async () => {
  await openFirstEmi();
  // Read before the foreclosure, as the balance is refetched afterwards and must have grown by
  // exactly the quoted 16,716.54.
  const { totalBalance: owed } = await balances.ensureData();
  await press('Foreclose EMI');
  await screen.findByText('Pending EMIs');
  await press('Foreclose');
  await screen.findByText('₹ 16,716.54');
  await press('Confirm');
  await screen.findByText('EmiForecloseSuccess');
  expect(closings()).toHaveLength(1);
  expect((await emis.ensureData())[0].status).toBe('FORECLOSED');
  // Compared approximately, because adding decimals in floating point can leave a tiny difference.
  expect((await balances.ensureData()).totalBalance).toBeCloseTo(owed + 16716.54);
});

test('after the customer has ended an EMI plan early, a screen reader announces "EMI Foreclosed Successfully"', async () => {
  await signInAs('asha');
  const [singleEmiData] = await emis.fetch();
  const emiForeclosureData = { foreclosureAmount: 16716.54, fees: 118 };
  said();
  renderScreen(EmiForecloseSuccess, { singleEmiData, emiForeclosureData });
  await waitFor(() => expect(said()).toEqual(['EMI Foreclosed Successfully']));
});

// Each row gives the mocked answer to the closing request, the page expected afterwards and the
// toast. After a lost response the EMI is closed but there are no figures for the success page, so
// the customer lands on the EMI list with a message instead.
test.each([
  [
    'the response is lost',
    { isLost: true },
    'DashBoardEmi',
    'Your EMIs for Malabar Furniture House have been foreclosed (closed early)',
  ],
  [
    'the request never arrives',
    { status: 0 },
    undefined,
    'We couldn’t foreclose your EMIs for Malabar Furniture House. Please try again.',
  ],
  ['the backend refuses', { status: 400 }, undefined, 'Error in Service. Try later!'],
])('foreclosing an EMI shows the right message if %s', async (_, answer, route, text) => {
  await openFirstEmi();
  await press('Foreclose EMI');
  await press('Foreclose');
  await screen.findByText('₹ 16,716.54');
  // The first request fetches the foreclosure amount again.
  mockNextResponse({ key: 'plccForeclosure' });
  mockNextResponse({ key: 'plccForeclosure', ...answer });
  await press('Confirm');
  // Without a route only the toast is checked.
  if (route) await screen.findByText(route);
  await waitFor(() => expect(toast.show).toHaveBeenLastCalledWith(text, 'long'));
});

test('if an EMI was billed since the foreclosure amount was shown, the customer must confirm the new amount', async () => {
  await openFirstEmi();
  await press('Foreclose EMI');
  await press('Foreclose');
  await screen.findByText('₹ 16,716.54');
  // Changes the backend's record only, so the page still holds the old quote when "Confirm" is
  // pressed.
  postInstalment(personNamed('asha').emis[0], daysFromNow(0));
  await press('Confirm');
  await screen.findByText('₹ 12,687.95');
  expect(toast.show).toHaveBeenLastCalledWith(
    'The foreclosure amount is now ₹ 12,687.95. Please check it before you confirm.',
    'long',
  );
  // The first "Confirm" must only show the new amount; no closing request may have been sent. The
  // second one confirms 12,687.95 and goes through.
  expect(closings()).toEqual([]);
  await press('Confirm');
  await screen.findByText('EmiForecloseSuccess');
});

test('if the customer opens another page while an EMI is being foreclosed, the success page opens when they return', async () => {
  const { navigation } = await openFirstEmi();
  await press('Foreclose EMI');
  await press('Foreclose');
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  // The first request fetches the foreclosure amount again.
  mockNextResponse({ key: 'plccForeclosure' });
  // The delay keeps the closing request pending long enough to open another page.
  mockNextResponse({ key: 'plccForeclosure', delayMs: 300 });
  fireEvent.press(confirm);
  // Leaving earlier could interrupt the check of the quote, before the closing was sent at all.
  await waitFor(() => expect(closings()).toHaveLength(1));
  act(() => navigation.push('VynBot'));
  // The list is refetched while the other page is open, so the closing is known to be done when
  // the next line checks that no success page has covered that page.
  await waitFor(() => expect(emis.getData()?.[0].status).toBe('FORECLOSED'));
  expect(screen.queryByText('EmiForecloseSuccess')).toBeNull();
  act(() => navigation.pop());
  await screen.findByText('EmiForecloseSuccess');
});

test('an EMI is foreclosed only once, even if the customer has opened the foreclosure dialog twice', async () => {
  await openFirstEmi();
  // Slows down the first quote, so that the sheet is closed and opened again while it is pending.
  mockNextResponse({ key: 'plccForeclosure', delayMs: 300 });
  await press('Foreclose EMI');
  // Closing the sheet through its backdrop drops the pending quote; `askAndConfirm` then requests
  // a new one.
  fireEvent.press(await screen.findByTestId('backdrop'));
  await askAndConfirm();
  // The first quote has arrived before the customer pressed "Confirm", and was ignored.
  await screen.findByText('EmiForecloseSuccess');
  expect(closings()).toHaveLength(1);
});

test.each([
  ['ACTIVE', 'Amount not billed yet'],
  ['FORECLOSED', 'Amount foreclosed'],
])('the amount details of an EMI with the status %s show "%s"', async (status, label) => {
  await signInAs('asha');
  const singleEmiData = (await emis.fetch()).find((emi) => emi.status === status);
  renderScreen(EmiDetails, { singleEmiData });
  await press('Amount details');
  screen.getByText(label);
});

/**
 * Builds numbered instalments: a count of 2 gives the numbers 1 and 2.
 */
const posted = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ instalmentNumber: index + 1 }));

// The status matters as well as the count: of two billed instalments, an active EMI folds one and
// a foreclosed EMI none.
test.each([
  ['ACTIVE', 1, 0],
  ['ACTIVE', 2, 1],
  ['FORECLOSED', 2, 0],
  ['COMPLETED', 3, 1],
])(
  'for an EMI with the status %s and %d billed instalments, "Show More" reveals %d of these instalments',
  (status, count, folded) => {
    const emi = emiOf({ status, postedScheduleDetails: posted(count) });
    expect(timelineOf(emi).folded).toHaveLength(folded);
  },
);

// A foreclosed EMI shows its closure date even if it has an end date. A missing date, an
// unreadable one such as "soon" or an unknown status gives an empty text.
test.each([
  [{ status: 'ACTIVE', endDate: '2025-03-05' }, 'Ends On 05 Mar 2025'],
  [{ status: 'FORECLOSED', endDate: '2025-03-05', closureDate: '2024-12-31' }, 'Foreclosed On 31 Dec 2024'],
  [{ status: 'COMPLETED' }, ''],
  [{ status: 'ACTIVE', endDate: 'soon' }, ''],
  [{ status: 'OTHER', endDate: '2025-03-05' }, ''],
])('the end date of the EMI %p is shown as "%s"', (emi, text) => expect(onDate(emiOf(emi))).toBe(text));
