/*
 * Opens the "My EMI" page against the sandbox as different test customers and checks which texts
 * and buttons appear. Failed or odd responses are queued with `mockNextResponse` before the page
 * is opened, because the page sends its requests as soon as it mounts. After that, `press` and the
 * `findBy` queries wait for content that loads later.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { notifyEmiReason } from '../../../shared/emi/bill/notifyEmiReason';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DashBoardEmi from './DashBoardEmi';

/**
 * Signs in before rendering, because the page loads the data of the signed-in customer. The listed
 * names are screens outside this page; the tests recognise `PaymentConfirmation` and `PlccStory`
 * by their name appearing as text.
 */
async function openMyEmiAs(name: string) {
  await signInAs(name);
  return renderScreen(DashBoardEmi, undefined, ['PaymentConfirmation', 'ConvertToEmi', 'PlccStory']);
}
/**
 * Waits for the button before pressing it, since some buttons, such as "EMI charges", only appear
 * once their data is loaded.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

// Both cases of the last test expect exactly one `getIntent` request, so requests of an earlier
// test must not be counted.
beforeEach(resetSandbox);

test('if a request of the "My EMI" page fails, the other sections are still shown', async () => {
  mockNextResponse({ key: 'getAllInstallemnts', status: 500 });
  mockNextResponse({ key: 'getCardholderInstallmentSummary', status: 500 });
  // This request succeeds but brings no plan, so the link to the charges must stay hidden.
  mockNextResponse({ key: 'getEmiEntityPlanDetails', status: 200, body: { installment: null } });
  await openMyEmiAs('asha');
  await screen.findByText('We couldn’t load your EMIs.');
  await screen.findByText('****');
  await screen.findByText('Kaveri Elec..');
  expect(screen.queryByText('EMI charges')).toBeNull();
  // The mocked failure applied to one response only, so the retry gets the sandbox's normal list.
  await press('Retry');
  await screen.findByText('Malabar Fur..');
});

test('the "My EMI" page doesn’t show "NaN" or "undefined" for invalid data', async () => {
  mockNextResponse({
    key: 'getAllInstallemnts',
    status: 200,
    body: { installments: [{}, null, { status: 'ODD', instalmentAmount: '1,200.5', metadata: null }] },
  });
  mockNextResponse({
    key: 'getEmiEligibleTransactions',
    status: 200,
    body: { emiEligibleTxns: [{ txnDetails: { id: 't', txnAmount: 5000 } }], message: 'Come back later' },
  });
  await openMyEmiAs('asha');
  // The amount arrives as the text "1,200.5" and must still be read as a number and shown with two
  // decimals.
  await screen.findByLabelText('₹ 1,200.50');
  // This transaction has no EMI plan, so it can't be converted.
  await screen.findByText('Come back later');
  expect(screen.queryByText(/NaN|undefined/)).toBeNull();
});

test('customers who can’t convert a bill to EMIs yet can ask to be notified when they can', async () => {
  await openMyEmiAs('vikram');
  await press(/Convert Bill to EMI/);
  await screen.findByText('Your bank doesn’t offer EMIs for your bills yet');
  await press('Notify me when I am eligible');
  await screen.findByText("We've received your request");

  // The request to be notified was made by Vikram, so it must not count for the next customer who
  // signs in.
  await openMyEmiAs('zoya');
  await waitFor(async () => expect(await notifyEmiReason.isAskedFor()).toBe(false));
});

test('the EMI charges show the monthly interest rate', async () => {
  await openMyEmiAs('asha');
  await press('EMI charges');
  await screen.findByText('1.50% p.m.');
});

test('the customer can open "Convert Bill to EMI" again after going back', async () => {
  const { navigation } = await openMyEmiAs('sohail');
  await press(/Convert Bill to EMI/);
  await screen.findByText('PaymentConfirmation');
  // `queryByText` doesn't wait, so `act` has to apply the navigation before the check below.
  act(() => navigation.goBack());
  expect(screen.queryByText('PaymentConfirmation')).toBeNull();
  await press(/Convert Bill to EMI/);
  await screen.findByText('PaymentConfirmation');
});

test('the "My EMI" page offers instant cash even if the EMI plan for the bill can’t be loaded', async () => {
  mockNextResponse({ key: 'getPlanDetailsBalance', status: 500 });
  await openMyEmiAs('zoya');
  await screen.findByText('We couldn’t load your EMI options.');
  await press(/Get Instant Cash/);
  await screen.findByText('PlccStory');
});

test('"Convert Bill to EMI" is hidden for a customer with an add-on card', async () => {
  await openMyEmiAs('neel');
  await screen.findByText('Your EMIs');
  expect(screen.queryByText('Convert Bill to EMI')).toBeNull();
});

test.each([
  ['zoya', 'Convert this bill to EMIs'],
  // Sohail has already chosen an EMI plan, whose down payment is pending.
  ['sohail', 'PaymentConfirmation'],
])('for the test customer %s, "Convert Bill to EMI" opens "%s"', async (name, text) => {
  await openMyEmiAs(name);
  await press(/Convert Bill to EMI/);
  await screen.findByText(text);
  // The whole visit may fetch the intent once: opening the page must not add a request to that of
  // the press.
  expect(requests('getIntent')).toHaveLength(1);
});
