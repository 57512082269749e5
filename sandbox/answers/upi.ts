import { Hono } from 'hono';
import { on, reply } from '../handlers';
import type { Person } from '../records/person';
import { personNamed } from '../state';

// UPI takes two steps: the company prepares a request, the phone's payment SDK brings it to the provider.

interface SdkRequest {
  requestId: string;
  service: string;
  payload: { action: string; customer: string };
}

let lastRequest = 0;

/** What a key of UPI answers: the request for the SDK, each time with another id. */
export function preparedRequest(
  person: Person,
  action: string,
  fields: object = {},
): { RESPONSE: SdkRequest } {
  lastRequest += 1;
  const payload = { action, customer: person.name, ...fields };
  return { RESPONSE: { requestId: `u-${lastRequest}`, service: 'upi', payload } };
}

type SdkAnswer = { payload: object } | { error: true; errorCode: string; errorMessage: string };
const actions = new Map<string, (person: Person, payload: object) => SdkAnswer>();

/** What the provider answers to a request of that action. */
export const onSdk = (action: string, handle: (person: Person, payload: object) => SdkAnswer) =>
  void actions.set(action, handle);

/** The payment provider, for the SDK that the simulated phone plays. */
export const tpap = new Hono();
tpap.post('/process', async (c) => {
  const { requestId, payload } = await c.req.json<SdkRequest>();
  const handle = actions.get(payload.action);
  const answer = handle?.(personNamed(payload.customer), payload) ?? {
    error: true,
    errorCode: 'JP_012',
    errorMessage: 'Something went wrong! Please try again',
  };
  return c.json({ event: 'process_result', requestId, error: false, ...answer });
});

on('initiateUpiSdk', 'POST', ({ person }) => ({
  ...preparedRequest(person, 'initiate'),
  tpapEligibility: person.mayUseUpi,
}));

on('upiSessionToken', 'GET', ({ person }) => preparedRequest(person, 'getSessionToken'));
onSdk('getSessionToken', ({ upi, firstName }) => {
  if (upi !== 'LINKED') return { payload: { status: upi } };
  const vpa = `${firstName.toLowerCase()}@qv`;
  const account = {
    bankName: 'Arbor Bank',
    bankCode: '607001',
    ifsc: 'ARBR0000042',
    type: 'SAVINGS',
    isPrimary: 'true',
    maskedAccountNumber: 'XXXXXX4321',
    referenceId: 'ref-1',
    mpinSet: 'true',
  };
  return { payload: { status: upi, vpaAccounts: [{ vpa, account }], upiNumbers: [] } };
});

on('upiEligibility', 'GET', ({ person }) =>
  person.upi === 'LINKED' ? { RESPONSE: { upiActivated: true } } : reply(417, {}),
);
on('updateUpiStatus', 'PUT', () => ({}));
on('setLinkedAccounts', 'POST', () => ({}));
on('setLinkedUpiNumbers', 'POST', () => ({}));

on('rupayEligibility', 'GET', ({ person }) => ({
  status: person.cards.some((card) => card.network === 'RUPAY' && card.cardStatus === 'NOT_CREATED'),
}));
