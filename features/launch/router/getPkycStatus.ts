import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { API_URLS } from '../../../core/requests/API_URLS';
import { read } from './answers';

const screens = new Map([
  [2, 'PkycLocationConfirm'],
  [3, 'PkycChooseSlot'],
  [4, 'PkycAppointmentSummary'],
] as const);

/** Goes on with the visit at which an agent checks the applicant's papers. */
export async function getPkycStatus(navigation: AppNavigator): Promise<void> {
  const { status } = await read<{ status: 2 | 3 | 4 }>(API_URLS.pkycCustomerStatus);
  const screen = status && screens.get(status);
  if (!screen) throw new Error(`No screen belongs to the doorstep KYC status ${status}`);
  navigation.navigate(screen, { pkycBack: false });
}
