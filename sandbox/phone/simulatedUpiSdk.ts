import { os } from '../../platform/os';
import type { PermissionName } from '../../platform/permissions';
import type { UpiSdk } from '../../platform/upiSdk';
import { askProvider, type ProviderRequest } from './askProvider';
import { phone, whenReset } from './phone';
import { onPhone } from './phoneEvents';
import { leavePage } from './questions';
import { simulatedPermissions } from './simulatedPermissions';

const listeners = new Set<(event: string) => void>();
let isStarted = false;
whenReset(() => {
  isStarted = false;
});

function emit(event: unknown): void {
  for (const listener of [...listeners]) listener(JSON.stringify(event));
}

// Lets tests send any event of the payment SDK to the app: `phone.send('sdk', { event: 'upi', payload })`.
onPhone('sdk', ({ event, payload }) => {
  if (event === 'upi') emit(payload);
});

const inUnitTest = process.env.NODE_ENV === 'test';
const later = (work: () => void) => setTimeout(work, inUnitTest ? 0 : 400);

/** Returns true if the customer has given the permissions that the payment SDK needs for UPI. */
async function hasPermissions(): Promise<boolean> {
  const names: PermissionName[] =
    os.name === 'ios' ? ['LOCATION'] : ['READ_PHONE_STATE', 'SEND_SMS', 'LOCATION'];
  const answers = await Promise.all(names.map(simulatedPermissions.check));
  return answers.every((answer) => answer === 'granted');
}

/**
 * Sends a request to the simulated payment provider, and shows the payment SDK's pages until the provider returns a
 * result.
 */
async function answerTo(request: ProviderRequest): Promise<unknown> {
  const failed = { event: 'process_result', requestId: request.requestId, error: true };
  if (request.service === 'upi' && !(await hasPermissions()))
    return { ...failed, errorCode: 'JP_018', errorMessage: 'Permissions are missing' };
  try {
    return await askProvider(request, () => emit({ event: 'hide_loader' }));
  } catch {
    return { ...failed, errorCode: 'JP_012', errorMessage: 'The payment service could not be reached' };
  }
}

/**
 * Simulates the payment provider's SDK. The requests that the real SDK sends to the provider go to the sandbox instead.
 */
export const simulatedUpiSdk: UpiSdk = {
  createHyperServices() {},
  isInitialised: async () => isStarted,
  initiate(text) {
    later(() => {
      isStarted = phone.upiSdkStarts;
      const status = isStarted ? 'success' : 'failure';
      emit({ ...JSON.parse(text), event: 'initiate_result', payload: { status } });
    });
  },
  process(text) {
    later(async () => {
      const answer = await answerTo(JSON.parse(text));
      emit({ event: 'log_stream', payload: { action: 'process' } });
      emit(answer);
    });
  },
  preFetch() {},
  isNull: () => false,
  onBackPressed: leavePage,
  updateBaseViewController() {},
  terminate() {
    isStarted = false;
  },
  onEvent(fn) {
    listeners.add(fn);
    return () => listeners.delete(fn);
  },
};
