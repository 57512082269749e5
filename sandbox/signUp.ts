/*
 * Answers the requests of the sign-up. The SIM steps find the person by mobile number, then a
 * matching e-mail address or PAN earns a token from `signUpPhone`. `set_app_pin` needs that token
 * to store the PIN and open a session. Between requests, `pending` remembers the SMS checks, and a
 * new customer's e-mail address is written to the person's record.
 */
import { randomUUID } from 'node:crypto';
import { on, onOpen, reply } from './handlers';
import type { Person } from './records/person';
import { openSession, setSecret, signUpPhone } from './signIns';
import { allPeople, personWithMobile } from './state';

// The way in: the SIM, the e-mail address, the PAN of a card holder, the PIN.

const isMobile = (text: unknown): text is string => typeof text === 'string' && /^\d{10}$/.test(text);

/** Requests whose SMS is on its way: the first question finds it pending, the next one arrived. */
const pending = new Set<string>();

/**
 * The customer number is added only for existing customers; for others the field is absent rather
 * than empty.
 */
const boundAs = (person: Person) => ({
  ...person.flags,
  ...(person.flags.existing ? { customerNo: person.customerNo } : {}),
});

onOpen<{ mobileNo: string }>('simBindingDetails', 'POST', ({ body: { mobileNo } }) => {
  if (!isMobile(mobileNo)) return reply(400);
  const requestId = randomUUID();
  pending.add(requestId);
  return {
    handlerNo: '9220500000',
    message: `QVBIND ${requestId.slice(0, 8)}`,
    requestId,
    messageId: requestId.slice(0, 8),
    ...boundAs(personWithMobile(mobileNo)),
  };
});

onOpen<{ mobile: string; requestId: string }>('simBindingValidationStatus', 'POST', ({ body }) => {
  if (!isMobile(body.mobile)) return reply(400);
  const person = personWithMobile(body.mobile);
  // `delete` returns true only if the id was still in the set, so this one call both tests for the
  // first question and makes the next one succeed.
  if (pending.delete(body.requestId)) return { status: 'PENDING', ...boundAs(person) };
  return { status: 'SUCCESS', attemptAllowed: true, attemptInfo: '2 attempts left', ...boundAs(person) };
});

onOpen('simBindingToggle', 'POST', () => ({}));

onOpen('fetch_customer_email', 'GET', ({ tail }) => {
  const [mobile] = tail.split('/');
  if (!isMobile(mobile)) return reply(400);
  const { email, flags } = personWithMobile(mobile);
  const maskedEmail = flags.existing || flags.eligible ? email.replace(/^(..)[^@]*/, '$1***') : null;
  return { maskedEmail, showEmailAuth: true };
});

onOpen('updateEmailAddressPanValidation', 'POST', () => true);
onOpen('sendEmailLink', 'POST', () => ({}));

interface EmailBody {
  customerDetails: {
    email: string;
    mobile: string;
    emailToken: string;
    instanceId: string;
    family?: boolean | null;
  };
}

/** Whose address it is, where it is the one the company knows. */
function provenBy({ customerDetails: { email, mobile } }: EmailBody): Person | undefined {
  if (!isMobile(mobile)) return undefined;
  const person = personWithMobile(mobile);
  // Only the given address is converted to lower case, so the stored one must already be. A
  // missing address matches nobody.
  return email?.toLowerCase() === person.email ? person : undefined;
}

/**
 * Confirms the address by status alone. `emailDirectVerify` makes the same check but also
 * registers the phone and returns a token.
 */
const verified = ({ body }: { body: EmailBody }) => reply(provenBy(body) ? 201 : 401);
onOpen('verify_customer_email_score', 'PUT', verified);
onOpen('verify_customer_email', 'PUT', verified);

onOpen<EmailBody>('emailDirectVerify', 'PUT', ({ body }) => {
  const person = provenBy(body);
  return person ? reply(201, { authToken: signUpPhone(person) }) : reply(401);
});

onOpen('check_tax_id_status', 'GET', ({ tail }) => ({
  panPresent: Boolean(personWithMobile(tail.split('/')[0]).pan),
}));

onOpen<EmailBody>('add_verified_email', 'POST', ({ body }) => {
  const { email, mobile } = body.customerDetails;
  if (!email || !isMobile(mobile)) return reply(401);
  const person = personWithMobile(mobile);
  // Whoever is new brings the address along.
  if (!person.flags.existing && !person.flags.eligible) person.email = email.toLowerCase();
  // A new customer always passes, because the line above has just stored this address. Anyone else
  // must give the address already on record.
  return person.email === email.toLowerCase() ? { authToken: signUpPhone(person) } : reply(401);
});

onOpen<{ identity: string; mobile: string }>('validate_identity', 'PUT', ({ body: { identity, mobile } }) => {
  const holder = allPeople().find((person) => person.pan === identity);
  if (!holder) return reply(401);
  // There are three outcomes: an unknown PAN gives 401, a PAN with its holder's own number gives
  // 201 and a token, and a PAN that belongs to another number gives 200 with an empty body.
  return holder.mobile === mobile ? reply(201, { authToken: signUpPhone(holder) }) : reply(200, {});
});

interface PinBody {
  appPin: { pin: string; authToken: string; mobile: string };
}

onOpen<PinBody>('set_app_pin', 'POST', ({ body: { appPin } }) => {
  // The format is checked first, so a PIN that isn't exactly four digits never reaches
  // `setSecret`. A malformed PIN and an unknown token both end in 401.
  const person = /^\d{4}$/.test(appPin.pin) ? setSecret(appPin.authToken, 'pin', appPin.pin) : undefined;
  if (!person) return reply(401);
  return reply(
    201,
    { pinSet: true, customerNo: person.customerNo },
    { 'authorization-info': openSession(person) },
  );
});

// `pin` carries the biometric secret here, so the four-digit rule doesn't apply. No session is
// opened.
on<PinBody>('set_app_fingerprint', 'POST', ({ body: { appPin } }) =>
  setSecret(appPin.authToken, 'fingerprint', appPin.pin) ? reply(201, { pinSet: true }) : reply(401),
);
