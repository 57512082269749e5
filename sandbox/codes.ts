// OTPs are always the same, because the sandbox sends no messages. `npm start` prints them.

export const SHORT_CODE = '1234';
export const LONG_CODE = '123456';

/** Codes, and where the app asks for them. */
export const codesToType = {
  [SHORT_CODE]: 'a sign-in, another e-mail address',
  [LONG_CODE]: 'the credit bureau, an Aadhaar, the PIN of a card, accounts at other banks',
  'KIT-…': 'the kit of a plastic card, with the last four digits of its number',
};
