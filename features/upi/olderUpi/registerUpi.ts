/*
 * Registers the customer in two stages, verification of the SMS and then creation of the UPI ID,
 * and reports progress through `show` as partial changes for the caller to merge. A failure marks
 * its own stage and ends the run, so later stages stay at "processing". The UPI ID goes to
 * GLOBAL_DATA for the running app and to the phone's storage for later starts.
 */
import { stringAt } from '../../../core/helpers/lookups';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';
import { keepUpiId } from '../../../shared/upi/pspItems';
import { askPsp, type PspAnswer, pspDevice } from './askPsp';

type Stage = 'processing' | 'success' | 'failed';

export interface Registration {
  verifyingState: Stage;
  creatingActivatingState: Stage;
  /**
   * Can't be "failed", because failures are reported in the two earlier stages.
   */
  createdActivatedState: Exclude<Stage, 'failed'>;
  userUpiVpa: string;
}

export const notRegistered = (): Registration => ({
  verifyingState: 'processing',
  creatingActivatingState: 'processing',
  createdActivatedState: 'processing',
  userUpiVpa: GLOBAL_DATA.upiVpa,
});

/**
 * Includes the first attempt: after three answers with 500, one more request is sent.
 */
const MOST_ATTEMPTS = 4;
const hasSucceeded = ({ status, data }: PspAnswer) =>
  status === 200 && stringAt('status', data) === 'success';

/** Checks if the backend has received the customer's SMS. Retries a few times, because the SMS may arrive late. */
async function verifyEncryptedMessage(encryptedSms: string, attempt = 1): Promise<PspAnswer> {
  const answer = await askPsp('verifyEncryptedMessage', { encryptedSms, ...pspDevice });
  const { status } = answer;
  // Text statuses such as LOST end the attempts at once. So does 401, because askPsp has already
  // tried a renewed token by then.
  const mayComeStill = typeof status === 'number' && status !== 200 && status !== 401;
  return mayComeStill && attempt < MOST_ATTEMPTS ? verifyEncryptedMessage(encryptedSms, attempt + 1) : answer;
}

/**
 * Each step needs the success of the one before, so generateVpa is reached only after a confirmed
 * registration.
 */
async function createVpa(): Promise<string | undefined> {
  if (!hasSucceeded(await askPsp('custRegUpi', { ...pspDevice, deviceOs: os.name }))) return undefined;
  if (!hasSucceeded(await askPsp('verifyUpiRegStatus', pspDevice))) return undefined;
  const answer = await askPsp('generateVpa', pspDevice);
  return hasSucceeded(answer) ? stringAt('customerVpa', answer.data) : undefined;
}

/** Creates a UPI ID for the customer, or finds their existing UPI ID. */
export async function registerUpi(
  encryptedSms: string,
  show: (changes: Partial<Registration>) => void,
): Promise<void> {
  show(notRegistered());
  const { status, data } = await verifyEncryptedMessage(encryptedSms);
  const regStatus = status === 200 && stringAt('verificationOutputDetails.regStatus', data);
  if (regStatus !== 'new' && regStatus !== 'old') return show({ verifyingState: 'failed' });
  show({ verifyingState: 'success' });

  // A customer with the status "old" already has a UPI ID in the verification answer. Calling
  // createVpa for them would request a second one.
  const customerVpa =
    regStatus === 'old' ? stringAt('verificationOutputDetails.customerVpa', data) : await createVpa();
  if (!customerVpa) return show({ creatingActivatingState: 'failed' });
  // Set before the storage is tried, so the UPI ID is available in this session even if storing it
  // fails.
  GLOBAL_DATA.upiVpa = customerVpa;
  show({ creatingActivatingState: 'success', userUpiVpa: customerVpa });
  // An error of the phone's storage is ignored, because the next verification returns the UPI ID again.
  await keepUpiId(data, customerVpa).catch(() => {});
  show({ createdActivatedState: 'success' });
}
