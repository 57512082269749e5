import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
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
  mockNextResponse({ key: 'repaymentIntent', status: 500 });
  pay();
  await waitFor(() => expect(show).toHaveBeenCalledWith('Please try after sometime', 'long'));
  pay();
  await screen.findByText('OverdueConfirmAmount');
});
