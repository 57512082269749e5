import { settings } from '../../core/settings';
import type { UpiSdk } from '../../platform/upiSdk';
import { BACK, type SdkPage } from '../sdkPages';
import { phone, whenReset } from './phone';
import { onPhone } from './phoneEvents';
import { askOnPage, leavePage } from './questions';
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

const inUnitTest = process.env.NODE_ENV === 'test';
const later = (work: () => void) => setTimeout(work, inUnitTest ? 0 : 400);

async function mayReadSim(): Promise<boolean> {
  const answers = await Promise.all(
    (['READ_PHONE_STATE', 'SEND_SMS', 'LOCATION'] as const).map(simulatedPermissions.check),
  );
  return answers.every((answer) => answer === 'granted');
}

interface Request {
  requestId?: string;
  service?: string;
  payload: object;
}

async function askProvider(request: Request): Promise<{ page?: SdkPage }> {
  const headers = { 'Content-Type': 'application/json' };
  const url = `${settings.baseUrl}/sandbox/provider/process`;
  const response = await fetch(url, { method: 'POST', headers, body: JSON.stringify(request) });
  return response.json();
}

/** Shows the SDK's pages until the provider has an answer. */
async function answerTo(request: Request): Promise<unknown> {
  const { requestId, service, payload } = request;
  const failed = { event: 'process_result', requestId, error: true };
  if (service === 'upi' && !(await mayReadSim()))
    return { ...failed, errorCode: 'JP_018', errorMessage: 'Permissions are missing' };
  const choices: string[] = [];
  try {
    for (;;) {
      const answer = await askProvider({ ...request, payload: { ...payload, choices } });
      if (!answer.page) return answer;
      if (choices.length === 0) emit({ event: 'hide_loader' });
      choices.push(await askOnPage(answer.page, BACK));
    }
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
