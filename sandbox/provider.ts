import { Hono } from 'hono';
import type { Person } from './records/person';
import type { SdkPage } from './sdkPages';
import { personNamed } from './state';

// The payment provider, for the SDK that the simulated phone plays. A payment takes two steps: the backend prepares a
// request, and the phone's SDK brings it here.

interface SdkRequest {
  requestId: string;
  service: string;
  payload: { action: string; customer: string; choices?: string[] };
}

type Answer =
  | { payload: unknown }
  | { error: true; errorCode?: string; errorMessage: string; payload?: object }
  | { page: SdkPage };

/** `choices`: what the customer has pressed on the pages so far. */
type Handler<Payload> = (person: Person, payload: Payload, choices: readonly string[]) => Answer;

const actions = new Map<string, Handler<never>>();

/** What the provider answers to a request of that action: its result, or a page that the SDK shows first. */
export const onSdk = <Payload>(action: string, handle: Handler<Payload>) => void actions.set(action, handle);

let lastRequest = 0;

/** A request for the SDK, each time with another id. Only UPI's needs to read the SIM. */
export function preparedRequest(
  person: Person,
  action: string,
  fields: object = {},
  service = 'upi',
): SdkRequest {
  lastRequest += 1;
  const payload = { action, customer: person.name, ...fields };
  return { requestId: `u-${lastRequest}`, service, payload };
}

const unknown = {
  error: true,
  errorCode: 'JP_012',
  errorMessage: 'Something went wrong! Please try again',
} as const;

export const provider = new Hono();
provider.post('/process', async (c) => {
  const { requestId, payload } = await c.req.json<SdkRequest>();
  // The caller who prepared the request wrote the payload that its handler reads.
  const handle = actions.get(payload.action) as Handler<SdkRequest['payload']> | undefined;
  const answer = handle?.(personNamed(payload.customer), payload, payload.choices ?? []) ?? unknown;
  if ('page' in answer) return c.json(answer);
  return c.json({ event: 'process_result', requestId, error: false, ...answer });
});
