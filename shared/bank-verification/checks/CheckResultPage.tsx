/*
 * Turns the result of a verification into the title, text and button label of a `ResultPage`. The
 * same texts serve bank accounts and UPI IDs, and accounts of the customer or a landlord, through
 * `what` and `isOwn`. Only "verified" is presented as a good result.
 */
import { ResultPage } from '../../../ui/ResultPage';
import type { CheckResult } from './AccountCheck';

export interface Finding {
  result: CheckResult;
  accountHolderName?: string;
  /** Time and reference number of the ₹1 payment. */
  receipt?: string;
}

interface CheckResultPageProps extends Finding {
  /** Name of what was verified: "bank account" or "UPI ID". */
  what: string;
  isOwn: boolean;
  onPress: () => void;
}

/**
 * Needs a text that isn't empty. Changes only the first letter, so "bank account" becomes "Bank
 * account" and "UPI ID" stays the same.
 */
const capital = (text: string) => text[0].toUpperCase() + text.slice(1);

function textsOf({ result, what, isOwn, accountHolderName }: CheckResultPageProps) {
  const belongs = accountHolderName && `It belongs to ${accountHolderName}.`;
  const whose = isOwn ? 'yours' : 'your landlord’s';
  switch (result) {
    case 'verified':
      return { title: `${capital(what)} verified`, text: belongs, button: 'Continue' };
    case 'otherName':
      // If the holder's name is missing, `filter` drops that sentence, which leaves "Please use a
      // bank account in your name." without a leading space.
      return {
        title: `This ${what} is not ${whose}`,
        text: [belongs, `Please use a ${what} in ${isOwn ? 'your' : 'your landlord’s'} name.`]
          .filter(Boolean)
          .join(' '),
        button: `Use another ${what}`,
      };
    case 'failed':
      return {
        title: `We couldn’t verify this ${what}`,
        text: `We couldn’t send ₹1 to this ${what}. Please check the details you entered.`,
        button: 'Try again',
      };
    case 'locked':
      return {
        title: 'Too many attempts',
        text: 'You can’t verify a bank account or UPI ID right now. Please try again later.',
        button: 'Go back',
      };
  }
}

export function CheckResultPage(props: CheckResultPageProps) {
  return (
    <ResultPage
      isGood={props.result === 'verified'}
      {...textsOf(props)}
      note={props.receipt}
      onPress={props.onPress}
    />
  );
}
