/*
 * Finds the page for the current step of the doorstep KYC and opens it. A number without a page,
 * such as 5, throws `KycStuck`, so a caller can tell it from the plain error for a missing status.
 */
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { API_URLS } from '../../../core/requests/API_URLS';
import { KycStuck, read } from './answers';

const screens = new Map([
  [2, 'PkycLocationConfirm'],
  [3, 'PkycChooseSlot'],
  [4, 'PkycAppointmentSummary'],
] as const);

/** Goes on with the visit at which an agent checks the applicant's papers. */
export async function getPkycStatus(navigation: AppNavigator): Promise<void> {
  const { status } = await read<{ status: 2 | 3 | 4 }>(API_URLS.pkycCustomerStatus);
  if (!status) throw new Error('The answer names no doorstep KYC status');
  const screen = screens.get(status);
  if (!screen) throw new KycStuck(`No screen belongs to the doorstep KYC status ${status}`);
  navigation.navigate(screen, { pkycBack: false });
}
