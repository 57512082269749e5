/*
 * Tests the calculator screen against the sandbox, with a fresh sign-in before each test: what is
 * sent for a typed amount, when the plans disappear, and which amounts are refused.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import EmiCalculator from './EmiCalculator';

const field = () => screen.getByLabelText('Amount');
const calculate = () => fireEvent.press(screen.getByRole('button', { name: 'Calculate' }));

beforeEach(async () => {
  resetSandbox();
  await signInAs('asha');
  renderScreen(EmiCalculator);
});

test('the EMI calculator hides the calculated plans when the amount changes', async () => {
  typeKeys('Amount', '123456.00');
  expect(field().props.value).toBe('₹ 1,23,456.00');
  calculate();
  await screen.findByText('Select Tenure');
  // The request has neither the currency sign, the commas nor the paise: "₹ 1,23,456.00" is sent
  // as "123456".
  expect(requests('calculateInstallment')[0].body).toEqual({
    amount: '123456',
    src: 'CALC',
    creditProductId: 3,
  });
  // A change of the text is enough to hide the plans, without another press on Calculate.
  fireEvent.changeText(field(), '₹ 1,23,45');
  expect(screen.queryByText('Select Tenure')).toBeNull();
});

test('the EMI calculator shows an error for an empty amount and for ₹ 0', () => {
  const told = jest.spyOn(toast, 'show').mockImplementation(() => {});
  calculate();
  fireEvent.changeText(field(), '₹ 0');
  calculate();
  expect(told.mock.calls.map(([text]) => text)).toEqual([
    'Please enter an amount',
    'Please enter an amount of at least ₹ 1',
  ]);
  // Both amounts are refused on the phone, before a request is made.
  expect(requests('calculateInstallment')).toHaveLength(0);
});
