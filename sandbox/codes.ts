// All OTPs in the sandbox have these values, because the sandbox sends no SMS or emails.

export const SHORT_CODE = '1234';
export const LONG_CODE = '123456';

/** Codes, with the places where the app asks for them. `npm start` prints this list. */
export const codesToType = {
  [SHORT_CODE]: 'a sign-in, another e-mail address',
  [LONG_CODE]: 'the credit bureau, an Aadhaar, the PIN of a card, accounts at other banks',
  'KIT-…': 'the kit of a plastic card, with the last four digits of its number',
};
