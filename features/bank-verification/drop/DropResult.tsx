import { type PennyDrop, receiptOf } from '../../../shared/bank-verification/pennyDrop';
import { ResultPage } from '../../../ui/ResultPage';

interface DropResultProps {
  result: PennyDrop | 'failed';
  /** Text that tells the customer what to do after a failure. */
  advice: string;
  onContinue: () => void;
  onRetry: () => void;
}

/** Disables the back button, because the applicant can't use the form below this page any more. */
const stay = () => true;

/** Shows whether the bank could verify the applicant's account by sending ₹1 to it. */
export const DropResult = ({ result, advice, onContinue, onRetry }: DropResultProps) =>
  result === 'failed' ? (
    <ResultPage
      isGood={false}
      title="We couldn’t verify your bank account"
      text={advice}
      button="Try again"
      onPress={onRetry}
      onBackPress={stay}
    />
  ) : (
    <ResultPage
      isGood
      title="Bank Account Verified Successfully"
      text="We sent ₹1 to your bank account to check that it is yours."
      note={receiptOf(result)}
      button="Continue"
      onPress={onContinue}
      onBackPress={stay}
    />
  );
