/*
 * Deactivates AutoPay through the page and its confirmation sheet, and checks where the customer
 * ends up, even if the backend's response is lost. A further test covers customers who open the
 * page without a mandate.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AutoPayDetails from './AutoPayDetails';

beforeEach(() => void jest.spyOn(toast, 'show').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/**
 * The button on the page and the one that confirms in the sheet have the same name, so the second
 * search is limited to the sheet.
 */
async function deactivate(): Promise<void> {
  await press('Deactivate Auto-Pay');
  const sheet = within(await screen.findByTestId('layer'));
  fireEvent.press(sheet.getByRole('button', { name: 'Deactivate Auto-Pay' }));
}

test.each([
  ['at once', 0, 'home'],
  // The page has already said that the result is unknown. The backend confirms the deactivation while the page is still
  // open.
  ['late', 2, 'AutoPay'],
])(
  'after AutoPay is deactivated, its details page closes (response of the backend: %s)',
  async (_, silences, next) => {
    await signInAs('mohan');
    renderScreen(AutoPayDetails, undefined, ['AutoPay']);
    await screen.findByText('Deactivate Auto-Pay');
    // The sandbox carries out the deactivation but its response never arrives, so the page has to
    // learn the result from the mandate status.
    mockNextResponse({ key: 'autoPayDeactivate', isLost: true });
    // Leaves the next two status requests unanswered too, which delays the confirmation.
    if (silences > 0) mockNextResponse({ key: 'autoPayStatus', status: 0, times: silences });
    await deactivate();
    await screen.findByText(next);
    expect(personNamed('mohan').billMandate).toBeUndefined();
    if (silences === 0)
      await waitFor(() =>
        expect(toast.show).toHaveBeenCalledWith('Auto-Pay deactivated successfully', 'long'),
      );
  },
);

test('if there is no AutoPay mandate, the AutoPay details page opens the AutoPay setup', async () => {
  await signInAs('asha');
  // The failed first request must lead to a retry and not to the setup. Only the second answer
  // shows that asha has no mandate.
  mockNextResponse({ key: 'autoPayStatus', status: 500 });
  renderScreen(AutoPayDetails, undefined, ['AutoPay']);
  await press('Retry');
  await screen.findByText('AutoPay');
});
