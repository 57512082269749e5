/*
 * Checks that the settlement page goes on with the offer it opened with. The offers are loaded,
 * the page is rendered, the offers are emptied, and only then does the test choose, confirm and
 * reach the payment.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { renderScreen } from '../../../ui/testing/renderScreen';
import SettlementOptionSelect from './SettlementOptionSelect';

test('after a push notification has opened the settlement page, the payment is sent as a settlement', async () => {
  await signInAs('kunal');
  await repaymentOffers.fetch();
  renderScreen(SettlementOptionSelect, undefined, ['OverdueConfirmAmount']);
  // The refetched list no longer contains the settlement.
  mockNextResponse({ key: 'repaymentOffer', status: 200, body: { offers: {} } });
  await repaymentOffers.refetch();
  // The page opens with full payment chosen, so without this press Continue would skip the dialog
  // and the consent.
  fireEvent.press(screen.getByRole('radio', { name: /^Settle your dues/ }));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Accept & Proceed' }));
  await screen.findByText('OverdueConfirmAmount');
  expect(RepaymentOfferState.type).toBe('STTL');
});
