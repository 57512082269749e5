// All OTPs in the sandbox have these values, because the sandbox sends no SMS or emails.

export const SHORT_CODE = '1234';
export const LONG_CODE = '123456';

/** OTPs and QR codes, with the places where the app asks for them. `npm start` prints this list. */
export const codesToType = {
  [SHORT_CODE]: 'login, new email ID',
  [LONG_CODE]: 'credit bureau, Aadhaar, card PIN, accounts at other banks',
  'KIT-…': 'QR code of a plastic card: KIT- and the last four digits of the card number',
};
