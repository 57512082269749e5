import { screen } from '@testing-library/react-native';
import { signInAs, startAnew } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import AutoPay from './AutoPay';

beforeEach(startAnew);

// A link brings anybody here. Two mandates would pay each bill twice.
test.each([
  ['asha', 'Setup Auto-Pay Now'],
  ['geeta', 'Setup Auto-Pay Now'],
  ['suresh', 'Setup Auto-Pay Now'],
  ['mohan', 'AutoPayDetails'],
  ['anita', 'AutoPayDetails'],
  ['farida', 'AutoPayStatus'],
  ['neel', /^There is no bill for an add-on card/],
])('%s is led to "%s"', async (name, text) => {
  await signInAs(name);
  openPage(AutoPay, undefined, ['AutoPayDetails', 'AutoPayStatus']);
  await screen.findByText(text);
});
