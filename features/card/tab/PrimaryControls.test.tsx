/*
 * Checks the card tab with sandbox customers: what it shows and opens for a debt settlement, and
 * that it stays silent once the session is over.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { endSession } from '../../../core/session/endSession';
import { requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PrimaryControls from './PrimaryControls';

test('a customer with a debt settlement sees on the card tab how much is left to pay', async () => {
  await signInAs('usha');
  renderScreen(PrimaryControls, undefined, ['OverdueConfirmAmount']);
  await screen.findByText('Settlement amount left');
  screen.getByLabelText('₹ 21,600.00');
  // `getByRole` would throw if the tab had several "Pay Now" buttons, so the test takes the first
  // one.
  fireEvent.press(screen.getAllByRole('button', { name: 'Pay Now' })[0]);
  await screen.findByText('OverdueConfirmAmount');
});

test('after the session has ended, the card tab sends no more requests', async () => {
  await signInAs('harish');
  await new CardDetailsList().refreshCardDetailList();
  renderScreen(PrimaryControls);
  await screen.findByText('Total Fixed Deposit');
  // Counted after the content has appeared, so that requests sent before then don't distort the
  // comparison.
  const asked = requests().length;
  // The awaited `act` lets the resulting renders and effects run, so that requests they send are
  // included in the check.
  await act(async () => endSession());
  expect(requests().slice(asked)).toEqual([]);
});
