import { type PennyDrop, receiptOf } from '../../../shared/bank-verification/pennyDrop';
import { ResultPage } from '../../../ui/ResultPage';

interface DropResultProps {
  result: PennyDrop | 'failed';
  /** What to do about a failure. */
  advice: string;
  onContinue: () => void;
  onRetry: () => void;
}

/** The form behind it is done with. */
const stay = () => true;

/** What became of the rupee that the bank has sent to an applicant's account. */
export const DropResult = ({ result, advice, onContinue, onRetry }: DropResultProps) =>
  result === 'failed' ? (
    <ResultPage
      isGood={false}
      title="We couldn’t verify your account"
      text={advice}
      button="Try again"
      onPress={onRetry}
      onBackPress={stay}
    />
  ) : (
    <ResultPage
      isGood
      title="Bank Account Verified Successfully"
      text="We have sent ₹1 to your account."
      note={receiptOf(result)}
      button="Continue"
      onPress={onContinue}
      onBackPress={stay}
    />
  );
