/*
 * Tests the conversion page against the sandbox, above all how its down payment follows events
 * outside the page. The data to convert is fetched first, because the page expects it as a
 * parameter. The tests then change the ledger or the next answers, and look at whether the page
 * asks for a down payment, asks for confirmation or calculates again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '../../../core/navigation/Routes';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { billPayment, book } from '../../../sandbox/records/ledger';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import type { PreConversionData } from '../../../shared/emi/conversion/PreConversionData';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { renderScreen } from '../../../ui/testing/renderScreen';
import ConvertToEmi from './ConvertToEmi';

const pressConvert = async () =>
  fireEvent.press(await screen.findByRole('button', { name: 'Convert to EMI' }));

/**
 * Takes the first eligible transaction, so a customer who has one must be signed in before this is
 * called.
 */
async function openedPurchase(): Promise<PreConversionData> {
  const [purchase] = (await eligibleTransactions.fetch()).list;
  return purchase;
}
/**
 * The plan has no merchant or transaction, so the page's data is put together here. The whole
 * eligible amount is converted, which is why txnAmount and amount are equal.
 */
async function openedBill(): Promise<PreConversionData> {
  const { maxEligibleAmt: amount, planId, downPaymentAmt: downPaymentAmount } = await balanceEmiPlan.fetch();
  const bill = { merchantName: 'Card bill', txnAmount: amount, amount, planId, isBalance: true };
  return { ...bill, src: EMI_SOURCE.statementBalance, downPaymentAmount };
}

// Each row holds the data to open, the amount paid elsewhere and the costs expected at the end. Of
// the bill of 28400, 1420 is 5%. The transaction costs ₹ 250.43 after either payment, so the
// amount paid must not change its costs.
test.each([
  ['a transaction, minimum amount due paid', openedPurchase, 1420, '₹ 250.43'],
  // After this payment, the backend no longer lists the transaction or the bill as eligible.
  ['a transaction, whole bill paid', openedPurchase, 28400, '₹ 250.43'],
  ['a bill, whole bill paid', openedBill, 28400, '₹ 381.23'],
])(
  'if the customer has made the down payment in another app, the conversion to EMIs asks for no down payment (%s)',
  async (_, preConversionData, paid, costs) => {
    const ritu = await signInAs('ritu');
    // The data is read before the payment is booked, so the page opens in the state in which the
    // down payment is still due.
    renderScreen(ConvertToEmi, { preConversionData: await preConversionData() });
    await pressConvert();
    await screen.findByText('Pay Down Payment Now');
    // Goes straight into the ledger, so the page isn't told about the payment.
    book(ritu, billPayment(paid));
    // Imitates leaving for another app and coming back. Each change has its own act, so that React
    // has dealt with the first before the second arrives.
    await act(() => phone.send('appState', 'background'));
    await act(() => phone.send('appState', 'active'));
    await waitFor(() => expect(screen.queryByText('Pay Down Payment Now')).toBeNull());
    // The second press must lead to the confirmation, where the first one led to the down payment.
    await pressConvert();
    await screen.findByText('Convert to EMI?');
    screen.getByText(`plus ${costs} in total for fees and taxes`);
  },
);

test('a transaction can be converted to EMIs even if the list of eligible transactions can’t be loaded', async () => {
  await signInAs('ritu');
  // Read before the failure is set up, because this helper needs the list itself.
  const preConversionData = await openedPurchase();
  await signInAs('ritu');
  // The failure is repeated so that further attempts to load the list don't succeed during the
  // test.
  mockNextResponse({ key: 'getEmiEligibleTransactions', status: 500, times: 9 });
  renderScreen(ConvertToEmi, { preConversionData });
  await pressConvert();
  await screen.findByText('Pay Down Payment Now');
});

// A delay of 60 seconds is far longer than findByText waits, so in the first case the list is
// still loading when the drawer is looked for.
test.each([
  ['is still loading', { delayMs: 60_000 }],
  ['can’t be loaded', { status: 500, times: 9 }],
])(
  'the down payment for a new purchase is shown even if the new list of eligible transactions %s',
  async (_, answer) => {
    const ritu = await signInAs('ritu');
    const earlier = await openedPurchase();
    // Has the amount of the earlier purchase but its own id, so the list that was fetched before
    // doesn't contain it.
    book(ritu, { merchant: 'Camera House', amount: earlier.txnAmount, transactionId: 'camera' });
    mockNextResponse({ key: 'getEmiEligibleTransactions', ...answer });
    renderScreen(ConvertToEmi, { preConversionData: { ...earlier, transactionId: 'camera' } });
    await pressConvert();
    await screen.findByText('Pay Down Payment Now');
  },
);

test('the EMI conversion page calculates the EMIs again if it is opened for another transaction', async () => {
  await signInAs('asha');
  const [first, second] = (await eligibleTransactions.fetch()).list;
  const { navigation } = renderScreen(ConvertToEmi, { preConversionData: first });
  await screen.findByText('Select Tenure');
  // Gives the page other parameters, for which the key in ConvertToEmi makes Conversion start
  // afresh.
  act(() => navigation.navigate('StatusScreen' as RouteName, { preConversionData: second } as never));
  // The comparison covers the whole list of requests, so it also fails if a transaction is
  // calculated twice or in the wrong order.
  await waitFor(() =>
    expect(requests('calculateInstallment').map(({ body }) => (body as { amount: number }).amount)).toEqual([
      first.txnAmount,
      second.txnAmount,
    ]),
  );
});
