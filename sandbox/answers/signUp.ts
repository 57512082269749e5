import { SHORT_CODE } from '../codes';
import { on, onOpen, reply } from '../handlers';
import { helpPage } from '../helpPage';
import type { Person } from '../records/person';
import { openSession, setSecret, signUpPhone } from '../sessions';
import { allPeople, isMobile, personWithMobile } from '../state';

// Simulates the backend endpoints for the sign-up after SIM binding: email ID, PAN and app PIN.

onOpen('fetch_customer_email', 'GET', ({ tail }) => {
  const [mobile] = tail.split('/');
  if (!isMobile(mobile)) return reply(400);
  const { email, flags } = personWithMobile(mobile);
  const maskedEmail = flags.existing || flags.eligible ? email.replace(/^(..)[^@]*/, '$1***') : null;
  return { maskedEmail, showEmailAuth: true };
});

/**
 * Returns true if the customer has verified the PAN, which is required before the email ID can be changed. In the
 * sandbox, all existing customers have verified the PAN.
 */
onOpen<{ mobile: string }>(
  'updateEmailAddressPanValidation',
  'POST',
  ({ body: { mobile } }) => isMobile(mobile) && personWithMobile(mobile).flags.existing,
);
onOpen('onBoardingAssistantEmail', 'GET', () =>
  helpPage(
    [
      'Which email should I use?',
      'The email ID you gave us when you applied. If you’re new, use the one you check every day.',
    ],
    ['I hid my email from the app', 'Sign in with Apple again and choose “Share My Email”.'],
  ),
);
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

/** Returns the customer with this mobile number. Undefined if the email ID isn't the customer's. */
function provenBy({ customerDetails: { email, mobile } }: EmailBody): Person | undefined {
  if (!isMobile(mobile)) return undefined;
  const person = personWithMobile(mobile);
  return email?.toLowerCase() === person.email ? person : undefined;
}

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
  // New customers enter their email ID for the first time, so any email ID is accepted.
  if (!person.flags.existing && !person.flags.eligible) person.email = email.toLowerCase();
  return person.email === email.toLowerCase() ? { authToken: signUpPhone(person) } : reply(401);
});

onOpen<{ identity: string; mobile: string }>('validate_identity', 'PUT', ({ body: { identity, mobile } }) => {
  const holder = allPeople().find((person) => person.pan === identity);
  if (!holder) return reply(401);
  return holder.mobile === mobile ? reply(201, { authToken: signUpPhone(holder) }) : reply(200, {});
});

interface PinBody {
  appPin: { pin: string; authToken: string; mobile: string };
}

onOpen<PinBody>('set_app_pin', 'POST', ({ body: { appPin } }) => {
  const person = /^\d{4}$/.test(appPin.pin) ? setSecret(appPin.authToken, 'pin', appPin.pin) : undefined;
  if (!person) return reply(401);
  return reply(
    201,
    { pinSet: true, customerNo: person.customerNo, skipToUpi: person.skipToUpi },
    { 'authorization-info': openSession(person) },
  );
});

on<PinBody>('set_app_fingerprint', 'POST', ({ body: { appPin } }) =>
  setSecret(appPin.authToken, 'fingerprint', appPin.pin) ? reply(201, { pinSet: true }) : reply(401),
);

onOpen('resendOtp', 'POST', () => ({}));
onOpen('otp_phone', 'POST', () => ({}));
onOpen<{ otp: string }>('verifyOtp', 'POST', ({ body: { otp } }) => reply(otp === SHORT_CODE ? 200 : 401));
