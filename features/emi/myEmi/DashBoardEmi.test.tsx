import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { notifyEmiReason } from '../../../shared/emi/bill/notifyEmiReason';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DashBoardEmi from './DashBoardEmi';

async function openMyEmiAs(name: string) {
  await signInAs(name);
  return renderScreen(DashBoardEmi, undefined, ['PaymentConfirmation', 'ConvertToEmi', 'PlccStory']);
}
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

beforeEach(resetSandbox);

test('the requests go out together, and one that fails takes no other section with it', async () => {
  mockNextResponse({ key: 'getAllInstallemnts', status: 500 });
  mockNextResponse({ key: 'getCardholderInstallmentSummary', status: 500 });
  mockNextResponse({ key: 'getEmiEntityPlanDetails', status: 200, body: { installment: null } });
  await openMyEmiAs('asha');
  await screen.findByText('We couldn’t load your EMIs.');
  await screen.findByText('****');
  await screen.findByText('Kaveri Elec..');
  expect(screen.queryByText('EMI charges')).toBeNull();
  await press('Retry');
  await screen.findByText('Malabar Fur..');
});

test('records that make no sense show no "NaN" and no "undefined"', async () => {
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
  await screen.findByLabelText('₹ 1,200.50');
  // Without a plan it can't be converted.
  await screen.findByText('Come back later');
  expect(screen.queryByText(/NaN|undefined/)).toBeNull();
});

test('a bill that can’t become EMIs says why, and the wish to be told is kept until it can', async () => {
  await openMyEmiAs('asha');
  await press(/Convert Bill to EMI/);
  await screen.findByText('You can’t convert your bills to EMIs yet');
  await press('Notify me when I am eligible');
  await screen.findByText("We've received your request");

  await openMyEmiAs('zoya');
  await waitFor(async () => expect(await notifyEmiReason.isAskedFor()).toBe(false));
});

test('the charges name the interest per month', async () => {
  await openMyEmiAs('asha');
  await press('EMI charges');
  await screen.findByText('1.50% p.m.');
});

test('"Convert Bill to EMI" works a second time', async () => {
  const { navigation } = await openMyEmiAs('sohail');
  await press(/Convert Bill to EMI/);
  await screen.findByText('PaymentConfirmation');
  act(() => navigation.goBack());
  expect(screen.queryByText('PaymentConfirmation')).toBeNull();
  await press(/Convert Bill to EMI/);
  await screen.findByText('PaymentConfirmation');
});

test('an add-on card has no bill to convert', async () => {
  await openMyEmiAs('neel');
  await screen.findByText('Your EMIs');
  expect(screen.queryByText('Convert Bill to EMI')).toBeNull();
});

test.each([
  ['zoya', 'Convert this bill to EMIs'],
  // The plan is chosen and waits for its payment.
  ['sohail', 'PaymentConfirmation'],
])('the bill of %s leads to "%s"', async (name, text) => {
  await openMyEmiAs(name);
  await press(/Convert Bill to EMI/);
  await screen.findByText(text);
  expect(requests('getIntent')).toHaveLength(1);
});
