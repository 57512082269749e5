/*
 * Drives the instalment page through its checkbox and activation button against sandbox responses.
 * Both tests sign in and fetch the offers before rendering, because the page redirects if no parts
 * offer is loaded on its first render.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PayInpartsSchedule from './PayInpartsSchedule';

test('if the backend refuses the consent to a repayment plan, the customer can try again', async () => {
  await signInAs('kunal');
  await repaymentOffers.fetch();
  const show = jest.spyOn(toast, 'show');
  renderScreen(PayInpartsSchedule, undefined, ['OverdueConfirmAmount']);
  fireEvent.press(await screen.findByRole('checkbox'));
  const pay = () => fireEvent.press(screen.getByRole('button', { name: /to activate/ }));
  // Queued right before the first press, so that the consent request gets the failure and the
  // second press gets the sandbox's usual answer.
  mockNextResponse({ key: 'repaymentIntent', status: 500 });
  pay();
  await waitFor(() => expect(show).toHaveBeenCalledWith('Please try after some time', 'long'));
  pay();
  await screen.findByText('OverdueConfirmAmount');
});

test('the down payment for a repayment plan has the plan’s type, even if the refetched offers don’t contain the plan', async () => {
  await signInAs('kunal');
  await repaymentOffers.fetch();
  renderScreen(PayInpartsSchedule, undefined, ['OverdueConfirmAmount']);
  fireEvent.press(await screen.findByRole('checkbox'));
  // Empties the offers while the page is open and already ticked, so the button is pressed when
  // the plan is gone from the list.
  mockNextResponse({ key: 'repaymentOffer', status: 200, body: { offers: {} } });
  await repaymentOffers.refetch();
  fireEvent.press(screen.getByRole('button', { name: /to activate/ }));
  await screen.findByText('OverdueConfirmAmount');
  expect(RepaymentOfferState.type).toMatch(/^REP_MULTI_/);
});
