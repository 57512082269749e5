import { screen } from '@testing-library/react-native';
import { signInAs, startAnew } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import PaymentConfirmation from './PaymentConfirmation';

beforeEach(startAnew);

const openAs = (paymentStatus: number) => {
  const requestData = { amount: 20000, planId: 'bp-1', tenure: 6, tenureUnit: 'M' };
  openPage(PaymentConfirmation, {
    paymentInformation: { paymentStatus, requestData, callBalanceEmiApi: true },
  });
};

test.each([
  ['before the page opens', 8],
  ['while it opens', 4],
])(
  'a plan whose first payment has come in %s says so, although nothing is left to pay',
  async (_, status) => {
    const { bill } = await signInAs('sohail');
    bill.repayments = bill.mad;
    openAs(status);
    await screen.findByText('Thank you for making this payment successfully');
    await screen.findByText('EMI Conversion');
  },
);

test('one that waits for it asks for what is left of it', async () => {
  await signInAs('sohail');
  openAs(4);
  await screen.findByText('₹ 1,130.00');
  screen.getByRole('button', { name: 'Pay Minimum Amount Due' });
});
