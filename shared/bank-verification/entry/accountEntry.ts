export interface AccountEntry {
  accNo: string;
  reEnterAccNo: string;
  ifsc: string;
  /** Name of the branch. Empty if the customer has typed the IFSC instead of searching for it. */
  branchName: string;
}

export const emptyEntry: AccountEntry = { accNo: '', reEnterAccNo: '', ifsc: '', branchName: '' };

const ACCOUNT_NUMBER = /^\d{9,18}$/;
const IFSC = /^[A-Z]{4}0[A-Z\d]{6}$/;

export const digitsOf = (text: string): string => text.replace(/\D/g, '');

/** Returns the IFSC in capital letters, as the backend expects it. */
export const ifscOf = (text: string): string => text.trim().toUpperCase();

export const isComplete = ({ accNo, reEnterAccNo, ifsc }: AccountEntry): boolean =>
  ACCOUNT_NUMBER.test(accNo) && reEnterAccNo === accNo && IFSC.test(ifscOf(ifsc));
