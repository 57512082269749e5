import { screen } from '@testing-library/react-native';
import { daysFromNow } from '../../../sandbox/records/dates';
import { mockNextResponse, resetSandbox, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AutoPayStatus from './AutoPayStatus';

beforeEach(resetSandbox);

test.each([
  ['farida', 'Your request is with the bank'],
  ['suresh', 'Auto-Pay could not be set up'],
  ['mohan', 'Auto-Pay is set up'],
  // Nobody shall pay a bill that is debited after its due day.
  ['mohan', /^On .*, Auto-Pay will pay your bill due on /],
  // A link may bring anybody here, also who never had a mandate or has one to manage.
  ['asha', 'AutoPayDetails'],
  ['anita', 'AutoPayDetails'],
])('%s reads "%s"', async (name, text) => {
  await signInAs(name);
  renderScreen(AutoPayStatus, undefined, ['AutoPayDetails']);
  await screen.findByText(text);
});

test('who has just set it up leaves no bill to it before the backend has said that it is active', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'autoPayStatus', status: 500 });
  renderScreen(AutoPayStatus, { dataStatus: 'SETUP_DONE' });
  await screen.findByText('Please pay your bill here until Auto-Pay is active.');
});

test('while a debit is tried again nobody sets up a second one for the same bill', async () => {
  const { bill } = await signInAs('suresh');
  bill.dueDate = daysFromNow(-4);
  renderScreen(AutoPayStatus);
  await screen.findByText(/^Auto-debit was unsuccessful on/);
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});
