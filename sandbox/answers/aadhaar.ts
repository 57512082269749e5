import { captchaOf } from '../captcha';
import { LONG_CODE } from '../codes';
import { type Call, on, reply } from '../handlers';
import { perPerson } from '../state';
import { completeKyc } from './kyc';

// Simulates the backend endpoints for Aadhaar verification by number and OTP. Valid Aadhaar numbers don't begin with 0
// or 1, and the share code "0000" is rejected.

const isNumber = (aadhaar: unknown) => typeof aadhaar === 'string' && /^[2-9]\d{11}$/.test(aadhaar);

interface CodeWanted {
  aadhaar?: string;
  consent?: boolean;
}
const refusalOf = ({ aadhaar, consent }: CodeWanted) => (!consent ? 428 : isNumber(aadhaar) ? null : 422);

/** Number of OTPs that were sent to a customer. The latest transaction id ends with this number. */
const transactions = perPerson(() => ({ codes: 0 }));

on<CodeWanted>('aadharEkycOtp', 'POST', ({ person, body }) => {
  const refusal = refusalOf(body);
  if (refusal) return reply(refusal, {});
  const sent = transactions(person);
  sent.codes++;
  return { uidaitxn: `tx-${sent.codes}` };
});
on<{ uid?: string; requestId?: string; otp?: string }>('aadharEkycAuth', 'PUT', ({ person, body }) => {
  // Only the latest OTP is valid.
  if (body.requestId !== `tx-${transactions(person).codes}` || body.otp !== LONG_CODE) return reply(424, {});
  completeKyc(person, 'AADHAAR_EKYC');
  return {};
});

const captchas = perPerson(() => ({ asked: 0, text: '' }));
const isAbout = ({ tail }: Pick<Call, 'tail'>, subject: string) => tail === `khosla/okyc/${subject}`;

on('getUidaiStatus', 'GET', (call) => (isAbout(call, 'status') ? {} : reply(404)));
on('getCaptcha', 'GET', (call) => {
  if (!isAbout(call, 'captcha')) return reply(404);
  const shown = captchas(call.person);
  shown.asked++;
  shown.text = String(4816 + shown.asked * 137).slice(-4);
  return { captcha: captchaOf(shown.text), requestId: `rq-${shown.asked}`, uuid: `uu-${shown.asked}` };
});
on<CodeWanted & { captcha?: string; uuid?: string }>('enterAadhar', 'POST', (call) => {
  const { asked, text } = captchas(call.person);
  const refusal = refusalOf(call.body);
  if (!isAbout(call, 'aadhaar')) return reply(404);
  if (refusal) return reply(refusal, {});
  return call.body.captcha === text && call.body.uuid === `uu-${asked}` ? {} : reply(424, {});
});
on<{ otp?: string; shareCode?: string }>('enterAadharOtp', 'PUT', (call) => {
  if (!isAbout(call, 'otp')) return reply(404);
  if (call.body.otp !== LONG_CODE) return reply(424, {});
  if (call.body.shareCode === '0000') return reply(428, {});
  completeKyc(call.person, 'ADHAAR_XML');
  return {};
});
