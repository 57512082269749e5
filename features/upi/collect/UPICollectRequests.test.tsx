/*
 * Tests the page with collect and mandate requests against the sandbox backend and the simulated
 * phone. Each test opens the page as the same customer, presses buttons on the cards and then
 * compares the screen, the shared stores, the sandbox's own data and the toasts. Many tests
 * prepare the next backend response or the customer's choice on the SDK's page just before the
 * press that uses it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { timeScale } from '../../../core/requests/timing';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, phone, signInAs } from '../../../sandbox/testing';
import { initUpiSdk } from '../../../shared/upi/bridge/initUpiSdk';
import { usePinSetModal } from '../../../shared/upi/pin/usePinSetModal';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { tap } from '../../../ui/testing/tap';
import UPICollectRequests from './UPICollectRequests';
import { useBlockOrSpam } from './useBlockOrSpam';

/**
 * Every message to the customer is checked through this spy. It is shared by all tests, so open()
 * clears the calls of earlier ones.
 */
const told = jest.spyOn(toast, 'show');

/**
 * The list type has to be in the store before the page is rendered, because the page takes its
 * title, cards and ids from it.
 */
async function open(pendingListType: 'TRANSACTION' | 'MANDATE'): Promise<void> {
  told.mockClear();
  await signInAs('asha');
  await initUpiSdk();
  useUpiManagement.getState().changeState({ pendingListType });
  renderScreen(UPICollectRequests);
}

test('declining a collect request doesn’t interrupt the payment of another collect request', async () => {
  await open('TRANSACTION');
  await screen.findByText('Sahyadri Housing Society');
  // The delay keeps the decline under way while the other request is being approved.
  mockNextResponse({ key: 'upiCollectDecline', delayMs: 50 });
  fireEvent.press(screen.getAllByText('Decline')[0]);
  // The last Approve button belongs to the second request. The fallback is there for the type, as
  // at() may return undefined.
  fireEvent.press(screen.getAllByText('Approve').at(-1) ?? screen.root);
  await waitFor(() => expect(useUpiManagement.getState().pendingTransactionList).toHaveLength(1));
  const { paymentData, resetState } = useUpiPayment.getState();
  expect(paymentData).toMatchObject({ payeeVpa: 'sahyadri@harbour', collectActionType: 'APPROVE' });
  expect(personNamed('asha').upi.collects).toHaveLength(1);
  // The decline has succeeded by now, but its message has to wait while the payment sheet is open.
  // Resetting the payment below lets it appear.
  expect(told).not.toHaveBeenCalled();
  act(resetState);
  await waitFor(() => expect(told).toHaveBeenCalledWith('Transaction Declined', 'long'));
});

test('if a UPI payment that was started on another page fails, the page with collect requests shows no error', async () => {
  await open('TRANSACTION');
  const { beginPayment, startProcess } = useUpiPayment.getState();
  beginPayment({ paymentData: { paymentType: 'INTENT', intentUrl: 'upi://pay?pa=nobody@arbor' } });
  await act(startProcess);
  // Makes sure that the store does hold an error, as otherwise the next check would pass for the
  // wrong reason. The page renders the error dialog only while its own payment sheet is open.
  expect(useUpiPayment.getState().errorModalState).toBe('CONTENT');
  expect(screen.queryByText('Try Again')).toBeNull();
});

// Each row holds the choice on the SDK's page, the expected message and the number of requests
// left.
test.each([
  ['Back', undefined, 1],
  ['Cancel', 'Autopay for Raga Music declined', 0],
  ['Allow', 'Autopay for Raga Music approved', 0],
  ['Error', 'Something went wrong! Please retry or try after some time!', 1],
])(
  'a UPI mandate request disappears from the list only if the customer allows or refuses the mandate (choice: %s)',
  async (choice, message, left) => {
    await open('MANDATE');
    await screen.findByText('Raga Music');
    if (choice === 'Error') mockNextResponse({ key: 'upiCollectMandate', status: 500 });
    else phone.sdkChoices = [choice];
    // Every row presses Approve, even the one that ends in "declined", because the choice on the
    // SDK's page decides the outcome.
    fireEvent.press(screen.getByText('Approve'));
    await waitFor(() => expect(screen.queryAllByText('Raga Music')).toHaveLength(left));
    if (message) await waitFor(() => expect(told).toHaveBeenCalledWith(message, 'long'));
    else expect(told).not.toHaveBeenCalled();
    // A request that stays in the list must be answerable again, so its buttons may not remain
    // disabled.
    if (left) await waitFor(() => expect(screen.getByRole('button', { name: 'Approve' })).toBeEnabled());
  },
);

test('if no response arrives after the customer declines a UPI collect request, the app refetches the list of collect requests', async () => {
  await open('TRANSACTION');
  await screen.findByText('Ravi Kumar');
  // The response has status 200, but its payload says nothing about the outcome of the decline.
  const lost = { requestId: 'r1', service: 'upi', payload: { action: 'lost' } };
  mockNextResponse({ key: 'upiCollectDecline', status: 200, body: { RESPONSE: lost } });
  // Takes the first request out of the sandbox's data, so that a refetched list comes without Ravi
  // Kumar while the second request remains.
  personNamed('asha').upi.collects.shift();
  fireEvent.press(screen.getAllByText('Decline')[0]);
  // This timeout is long, because the app waits for the missing response before it refetches the list.
  await waitFor(() => expect(screen.queryByText('Ravi Kumar')).toBeNull(), { timeout: 15_000 });
  await screen.findByText('Sahyadri Housing Society');
  expect(told).toHaveBeenCalledWith(expect.stringContaining('is not confirmed yet'), 'long');
});

test('collect requests that can’t be loaded show an error, not an empty list', async () => {
  await open('TRANSACTION');
  // Waits for the first load to end, so that the prepared failure hits the reload below.
  await screen.findByText('Ravi Kumar');
  mockNextResponse({ key: 'upiPendingTransactions', status: 500 });
  await act(useUpiManagement.getState().getPendingTransactionList);
  expect(screen.getByText('We couldn’t load your payment requests')).toBeVisible();
  // Emptied before the retry, so that the text for an empty list can be told apart from the error
  // shown before.
  personNamed('asha').upi.collects = [];
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('You have no payment requests');
});

test('the sheet for setting a UPI PIN closes when the page with collect requests opens, so the page isn’t covered', async () => {
  const account = { referenceId: 'r1', supportedFeatures: { aadhaar: 'true' } };
  // Not awaited here, because the promise settles when the sheet closes, which opening the page
  // has to bring about.
  const asked = usePinSetModal.getState().startProcess({ account, uiData: { accountType: 'OTHER' } });
  await open('TRANSACTION');
  expect(await asked).toBe('CLOSE_MODAL');
  expect(usePinSetModal.getState().uiState).toBe('HIDDEN');
});

test('leaving the list of collect requests closes the sheets for approving a request and for blocking its sender', async () => {
  await open('TRANSACTION');
  await screen.findByText('Ravi Kumar');
  fireEvent.press(screen.getAllByLabelText('Block or report this person')[0]);
  fireEvent.press(screen.getByText('Block this person'));
  fireEvent.press(screen.getAllByText('Approve')[0]);
  // Both sheets must be open before the page is unmounted, or the checks after it would prove
  // nothing.
  expect(useBlockOrSpam.getState().uiState).toBe('CONTENT');
  expect(useUpiPayment.getState().upiCollectModalState).toBe('CONTENT');
  screen.unmount();
  expect(useBlockOrSpam.getState().uiState).toBe('DEFAULT');
  expect(useUpiPayment.getState().upiCollectModalState).toBe('DEFAULT');
});

test('a tap right after a declined request has disappeared doesn’t decline the request that has moved up', async () => {
  timeScale.speed = 1;
  // Wrapped in act, so that state changes during that second are rendered before the next step.
  const second = () => act(() => sleep(1000));
  await open('TRANSACTION');
  await screen.findByText('Ravi Kumar');
  await second();
  fireEvent.press(screen.getAllByRole('button', { name: 'Decline' })[0]);
  await waitFor(() => expect(screen.queryByText('Ravi Kumar')).toBeNull());
  // In the first round the tap comes right after the second request has moved up, so it must be
  // ignored and 1 request is left. A second later the same tap counts and leaves 0.
  for (const left of [1, 0]) {
    tap('Decline');
    await second();
    expect(personNamed('asha').upi.collects).toHaveLength(left);
  }
});
