import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { RekycApi } from './RekycApi';

/** Whether the card holder has to prove again who they are; the home shows it. */
export async function checkForRekycStatus(): Promise<void> {
  const rekyc = await RekycApi.getRekycStatus();
  if (!rekyc) return;
  const { kycDue, kycDueInDays, kycStatus } = rekyc;
  GLOBAL_DATA.kycData = { kycDue, kycDueInDays, kycStatus };
}
