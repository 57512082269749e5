import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { RekycApi } from './RekycApi';

/**
 * Checks whether the card holder must repeat the KYC, and stores the result in `GLOBAL_DATA.kycData` for the home page.
 */
export async function checkForRekycStatus(): Promise<void> {
  const rekyc = await RekycApi.getRekycStatus();
  if (!rekyc) return;
  const { kycDue, kycDueInDays, kycStatus } = rekyc;
  GLOBAL_DATA.kycData = { kycDue, kycDueInDays, kycStatus };
}
