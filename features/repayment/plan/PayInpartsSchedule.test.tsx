import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { answerNext, signInAs } from '../../../sandbox/testing';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { openPage } from '../../../ui/testing/openPage';
import PayInpartsSchedule from './PayInpartsSchedule';

test('a consent that the company doesn’t take is told, and can be given again', async () => {
  await signInAs('kunal');
  await repaymentOffers.read();
  const show = jest.spyOn(toast, 'show');
  openPage(PayInpartsSchedule, undefined, ['OverdueConfirmAmount']);
  fireEvent.press(await screen.findByRole('checkbox'));
  const pay = () => fireEvent.press(screen.getByRole('button', { name: /to activate/ }));
  answerNext({ key: 'repaymentIntent', status: 500 });
  pay();
  await waitFor(() => expect(show).toHaveBeenCalledWith('Please try after sometime', 'long'));
  pay();
  await screen.findByText('OverdueConfirmAmount');
});
