import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { answerNext, personNamed, phone, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import { initUpiSdk } from '../sdk/initUpiSdk';
import { useUpiManagement } from '../useUpiManagement';
import { useUpiPayment } from '../useUpiPayment';
import UPICollectRequests from './UPICollectRequests';

jest.mock('../../../core/helpers/sleep', () => ({ sleep: async () => {} }));
const told = jest.spyOn(toast, 'show');

async function open(pendingListType: 'TRANSACTION' | 'MANDATE'): Promise<void> {
  told.mockClear();
  await signInAs('asha');
  await initUpiSdk();
  useUpiManagement.getState().changeState({ pendingListType });
  openPage(UPICollectRequests);
}

test('a decline on its way takes nothing from the request that is being paid', async () => {
  await open('TRANSACTION');
  await screen.findByText('Sahyadri Housing Society');
  answerNext({ key: 'upiCollectDecline', delayMs: 50 });
  fireEvent.press(screen.getAllByText('Decline')[0]);
  fireEvent.press(screen.getAllByText('Approve').at(-1) ?? screen.root);
  await waitFor(() => expect(told).toHaveBeenCalledWith('Transaction Declined', 'long'));
  const { paymentData } = useUpiPayment.getState();
  expect(paymentData).toMatchObject({ payeeVpa: 'sahyadri@harbour', collectActionType: 'APPROVE' });
  expect(personNamed('asha').upi.collects).toHaveLength(1);
});

test.each([
  ['Back', undefined, 1],
  ['Refuse', undefined, 0],
  ['Allow', undefined, 0],
  [undefined, 'Something went wrong! Please retry or try after sometime!', 1],
])('a mandate after "%s"', async (choice, message, left) => {
  await open('MANDATE');
  await screen.findByText('Raga Music');
  if (choice) phone.sdkChoices = [choice];
  else answerNext({ key: 'upiCollectMandate', status: 500 });
  fireEvent.press(screen.getByText('Approve'));
  await waitFor(() => expect(screen.queryAllByText('Raga Music')).toHaveLength(left));
  if (message) await waitFor(() => expect(told).toHaveBeenCalledWith(message, 'long'));
  else expect(told).not.toHaveBeenCalled();
  if (left) await waitFor(() => expect(screen.getByRole('button', { name: 'Approve' })).toBeEnabled());
});
