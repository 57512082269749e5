import { fireEvent, screen } from '@testing-library/react-native';
import { answerNext, signInAs, startAnew } from '../../../sandbox/testing';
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

test.each([
  [500, {}],
  [200, { message: 'Please try later' }],
])('who may have a mandate isn’t offered another until that is known: %i %p', async (status, body) => {
  await signInAs('mohan');
  answerNext({ key: 'autoPayStatus', status, body });
  openPage(AutoPay, undefined, ['AutoPayDetails']);
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByText('Setup Auto-Pay Now')).toBeNull();
  fireEvent.press(retry);
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  await screen.findByText('AutoPayDetails');
});
