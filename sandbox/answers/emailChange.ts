/*
 * Leads an email change through several requests that share one record per person, kept in
 * `changes`. Sending the OTP stores the new address and clears both flags. The OTP and PAN checks
 * then set one flag each, in either order, and the last request compares everything with the
 * record before it saves.
 */
import { SHORT_CODE } from '../codes';
import { onOpen, reply } from '../handlers';
import type { Person } from '../records/person';
import { allPeople, perPerson } from '../state';

// Simulates the backend endpoints that change the email ID during the sign-up. The new email ID is only saved after the
// customer has entered the correct OTP and PAN.

const changes = perPerson(() => ({ email: '', isCodeRight: false, isPanRight: false }));

interface Change {
  email: string;
  customerNo: string;
}

const customer = (customerNo: string): Person | undefined =>
  allPeople().find((person) => person.customerNo === customerNo);

// Saved addresses are compared in lower case, which is also how the last request stores them.
onOpen<Change>('updateEmailAddressVerifyEmailAddress', 'POST', ({ body: { email } }) =>
  reply(allPeople().some((person) => person.email === email.toLowerCase()) ? 412 : 200),
);
onOpen<Change>('updateEmailAddressSendOtpToEmail', 'POST', ({ body: { email, customerNo } }) => {
  const person = customer(customerNo);
  if (!person) return reply(400);
  // Clearing the flags means that checks passed for an earlier address don't count for this one.
  Object.assign(changes(person), { email, isCodeRight: false, isPanRight: false });
  return reply(200);
});
onOpen<{ email: string; otp: string }>('updateEmailAddressVerifyOTPOfEmail', 'POST', ({ body }) => {
  // This request has no `customerNo`, so the person is found by the address to which the OTP was
  // sent. It must be spelled exactly as in that request, including upper and lower case.
  const person = allPeople().find((each) => changes(each).email === body.email);
  if (!person || body.otp !== SHORT_CODE) return reply(412);
  changes(person).isCodeRight = true;
  return reply(200);
});
onOpen<{ panVerificationRequest: { pan: string; customerNo: string } }>(
  'updateEmailAddressVerifyPanMatch',
  'POST',
  ({ body: { panVerificationRequest } }) => {
    const person = customer(panVerificationRequest.customerNo);
    if (!person || person.pan !== panVerificationRequest.pan) return reply(412);
    changes(person).isPanRight = true;
    return reply(200);
  },
);
onOpen<Change>('updateEmailAddressUpdateEmailAddress', 'PUT', ({ body: { email, customerNo } }) => {
  const person = customer(customerNo);
  if (!person) return reply(400);
  const change = changes(person);
  // The address must be the one that the OTP request stored, so the app can't switch to another
  // after the checks.
  if (!change.isCodeRight || !change.isPanRight || change.email !== email) return reply(400);
  person.email = email.toLowerCase();
  return reply(200);
});
