import { serverTime } from '../../../core/helpers/serverTime';
import { onSessionEnd } from '../../../core/session/endSession';

/** Tolerance in milliseconds, because the backend may create an order a few seconds after the connection was lost. */
const TOLERANCE_MS = 10_000;

/** Start and end of each request with which this phone has created an order or a loan, by `serverTime`. */
let requests: { start: number; end: number }[] = [];
onSessionEnd(() => {
  requests = [];
});

/** Sends a request that creates an order or a loan, and stores the request's time for `wasRequestedHere`. */
export async function requestOrder<Created>(send: () => Promise<Created>): Promise<Created> {
  const start = serverTime();
  try {
    return await send();
  } finally {
    requests.push({ start, end: serverTime() });
  }
}

/**
 * Returns true if an order or a loan was created while this phone was requesting one. If the response got lost, the app
 * doesn't know the order's number, so only the time shows that the order in the backend's list is from this phone.
 */
export const wasRequestedHere = (createdAt: number): boolean =>
  requests.some(({ start, end }) => createdAt > start - TOLERANCE_MS && createdAt < end + TOLERANCE_MS);
