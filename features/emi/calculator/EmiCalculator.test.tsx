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

test('the amount is shown with commas and sent as digits, and a changed amount hides the plans', async () => {
  typeKeys('Amount', '123456.00');
  expect(field().props.value).toBe('₹ 1,23,456.00');
  calculate();
  await screen.findByText('Select Tenure');
  expect(requests('calculateInstallment')[0].body).toEqual({
    amount: '123456',
    src: 'CALC',
    creditProductId: 3,
  });
  fireEvent.changeText(field(), '₹ 1,23,45');
  expect(screen.queryByText('Select Tenure')).toBeNull();
});

test('an empty amount and ₹ 0 show an error without a request', () => {
  const told = jest.spyOn(toast, 'show').mockImplementation(() => {});
  calculate();
  fireEvent.changeText(field(), '₹ 0');
  calculate();
  expect(told.mock.calls.map(([text]) => text)).toEqual([
    'Please enter an amount',
    'Please enter amount greater ₹ 1',
  ]);
  expect(requests('calculateInstallment')).toHaveLength(0);
});
