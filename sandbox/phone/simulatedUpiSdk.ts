import { settings } from '../../core/settings';
import type { UpiSdk } from '../../platform/upiSdk';
import { phone, whenReset } from './phone';
import { onPhone } from './phoneEvents';
import { simulatedPermissions } from './simulatedPermissions';

const listeners = new Set<(event: string) => void>();
let isStarted = false;
whenReset(() => {
  isStarted = false;
});

function emit(event: unknown): void {
  for (const listener of [...listeners]) listener(JSON.stringify(event));
}

// `send('sdk', { event: 'upi', payload })` raises any event of the SDK, also one that nobody asked for.
onPhone('sdk', ({ event, payload }) => {
  if (event === 'upi') emit(payload);
});

const later = (work: () => void) => setTimeout(work, process.env.NODE_ENV === 'test' ? 0 : 400);

async function mayReadSim(): Promise<boolean> {
  const answers = await Promise.all(
    (['READ_PHONE_STATE', 'SEND_SMS', 'LOCATION'] as const).map(simulatedPermissions.check),
  );
  return answers.every((answer) => answer === 'granted');
}

async function answerTo(text: string): Promise<unknown> {
  const { requestId } = JSON.parse(text);
  const failed = { event: 'process_result', requestId, error: true };
  if (!(await mayReadSim()))
    return { ...failed, errorCode: 'JP_018', errorMessage: 'Permissions are missing' };
  try {
    const headers = { 'Content-Type': 'application/json' };
    const url = `${settings.baseUrl}/sandbox/tpap/process`;
    const response = await fetch(url, { method: 'POST', headers, body: text });
    return await response.json();
  } catch {
    return { ...failed, errorCode: 'JP_012', errorMessage: 'The payment service could not be reached' };
  }
}

/** The payment provider's SDK, which sends what it is given to the sandbox. */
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
      const answer = await answerTo(text);
      emit({ event: 'log_stream', payload: { action: 'process' } });
      emit(answer);
    });
  },
  isNull: () => false,
  onBackPressed: () => false,
  updateBaseViewController() {},
  terminate() {
    isStarted = false;
  },
  onEvent(fn) {
    listeners.add(fn);
    return () => listeners.delete(fn);
  },
};
