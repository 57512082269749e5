import { readAtPress } from '../../../core/requests/readAtPress';
import { KycAPI } from '../KycAPI';

/**
 * Returns true if the bank has already approved the applicant's last video call. Check this before you request an
 * agent, because the agent of a second call could reject the applicant. If the status is late or can't be loaded,
 * returns false, so that the applicant can call.
 */
export async function isCallApproved(): Promise<boolean> {
  const call = await readAtPress(KycAPI.getVkycStatus());
  return call !== undefined && 'status' in call && call.status === 'APPROVED';
}
