import { randomUUID } from 'node:crypto';
import { onOpen, reply } from '../handlers';
import type { Person } from '../records/person';
import { isMobile, personWithMobile } from '../state';

// Simulates the backend endpoints for SIM binding, which verifies the mobile number by an SMS that the phone sends.

interface Attempt {
  mobile: string;
  messageId: string;
  statusRequests: number;
  /** Mobile number that sent the SMS. "" if the phone doesn't report its number. */
  sender?: string;
  wasLeft?: boolean;
}

const attempts = new Map<string, Attempt>();

/**
 * Number of status requests after which a SIM binding attempt expires. This takes only about 15 seconds, so that
 * developers don't have to wait long.
 */
const MAX_STATUS_REQUESTS = 4;

const isProven = ({ sender, mobile }: Attempt) => sender === '' || sender === mobile;

/**
 * Handles the SMS that a phone sends for SIM binding. Returns the customer if the SMS came from the customer's own SIM.
 */
export function receiveSms({ message, from = '' }: { message: string; from?: string }): Person | undefined {
  const attempt = [...attempts.values()].find(({ messageId }) => message === `QVBIND ${messageId}`);
  if (!attempt) return undefined;
  attempt.sender = from;
  return isProven(attempt) ? personWithMobile(attempt.mobile) : undefined;
}

const boundAs = (person: Person) => ({
  ...person.flags,
  ...(person.flags.existing ? { customerNo: person.customerNo } : {}),
});

const attemptsOf = ({ simAttempts }: Person) => ({
  attemptAllowed: simAttempts > 0,
  attemptInfo: `${simAttempts} ${simAttempts === 1 ? 'attempt' : 'attempts'} left`,
});

onOpen<{ mobileNo: string }>('simBindingDetails', 'POST', ({ body: { mobileNo } }) => {
  if (!isMobile(mobileNo)) return reply(400);
  const person = personWithMobile(mobileNo);
  if (person.simAttempts === 0) return reply(406, { ...attemptsOf(person), ...boundAs(person) });
  const requestId = randomUUID();
  const messageId = requestId.slice(0, 8);
  attempts.set(requestId, { mobile: mobileNo, messageId, statusRequests: 0 });
  return {
    handlerNo: '9220500000',
    message: `QVBIND ${messageId}`,
    requestId,
    messageId,
    ...boundAs(person),
  };
});

onOpen<{ mobile: string; requestId: string }>('simBindingValidationStatus', 'POST', ({ body }) => {
  const attempt = attempts.get(body.requestId);
  if (!attempt || !isMobile(body.mobile)) return reply(400);
  const person = personWithMobile(body.mobile);
  const end = (httpStatus: number, status: string) => {
    attempts.delete(body.requestId);
    person.simAttempts = status === 'SUCCESS' ? 3 : person.simAttempts - 1;
    return reply(httpStatus, { status, ...attemptsOf(person), ...boundAs(person) });
  };

  attempt.statusRequests += 1;
  if (attempt.wasLeft) return end(200, 'APP_TOGGLED');
  // The first status request always returns "PENDING", because a real SMS takes some time.
  if (attempt.statusRequests > 1 && attempt.sender !== undefined) {
    return isProven(attempt) ? end(200, 'SUCCESS') : end(417, 'PHONENUMBERMISMATCH');
  }
  if (attempt.statusRequests >= MAX_STATUS_REQUESTS) return end(200, 'EXPIRED');
  return { status: 'PENDING', ...boundAs(person) };
});

onOpen<{ requestId: string }>('simBindingToggle', 'POST', ({ body: { requestId } }) => {
  const attempt = attempts.get(requestId);
  if (attempt) attempt.wasLeft = true;
  return {};
});
