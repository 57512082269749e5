/**
 * Builds two consent texts that share one ending. `change` has to be a clause without a capital
 * letter or full stop, because it lands between "on this acceptance" and a comma. `rest` comes
 * first because the texts are built when the module loads.
 */
const rest = (change: string) =>
  `I acknowledge that I have read, understood and accepted all the terms and conditions governing my Quorvel credit card, including those on the credit limit, the card charges and the other features of the card. I understand that on this acceptance ${change}, and that my acceptance will be construed as my consent and maintained as proof of consent as required by applicable laws.`;

/** The customer's own words: what they agree to by taking the offer. */
export const limitTerms = {
  enhancement: `I hereby agree and accept the enhancement to my Quorvel credit card limit as requested by me and offered/approved by bank. ${rest('the bank will enhance my card limit')}`,
  revision: `I hereby agree and accept the revision in my Quorvel credit limit as requested by me and offered/approved by bank. ${rest('my card limit will be revised')}`,
};
