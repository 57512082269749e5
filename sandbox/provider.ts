import { Hono } from 'hono';
import type { Person } from './records/person';
import type { SdkPage } from './sdkPages';
import { personNamed } from './state';

// Simulates the payment provider. Each payment has two steps: the backend prepares a request, and the payment SDK on
// the phone sends this request to the provider.

interface SdkRequest {
  requestId: string;
  service: string;
  payload: { action: string; customer: string; choices?: string[] };
}

type Answer =
  | { payload: unknown }
  | { error: true; errorCode?: string; errorMessage: string; payload?: object }
  | { page: SdkPage };

/**
 * Handles a request of the payment SDK. `choices` are the buttons that the customer has pressed on the SDK's pages so
 * far.
 */
type Handler<Payload> = (person: Person, payload: Payload, choices: readonly string[]) => Answer;

const actions = new Map<string, Handler<never>>();

/**
 * Registers the handler for an action of the payment SDK. The handler returns the result, or the next page that the SDK
 * must show.
 */
export const onSdk = <Payload>(action: string, handle: Handler<Payload>) => void actions.set(action, handle);

let lastRequest = 0;

/**
 * Returns a request that the payment SDK can send, with a new id. `service` is "upi" for requests that need access to
 * the SIM card.
 */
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
  // This cast is safe, because `preparedRequest` has created the payload for this action.
  const handle = actions.get(payload.action) as Handler<SdkRequest['payload']> | undefined;
  const answer = handle?.(personNamed(payload.customer), payload, payload.choices ?? []) ?? unknown;
  if ('page' in answer) return c.json(answer);
  return c.json({ event: 'process_result', requestId, error: false, ...answer });
});
