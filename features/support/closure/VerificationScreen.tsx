import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { proofOf } from '../../../shared/bank-verification/proveAccount';
import { ResultPage } from '../../../ui/ResultPage';

const texts = {
  NameMismatched: 'Name on the account did not match',
  VerificationFailed: 'Something went wrong, we could not deposit ₹1 to your bank account',
  Default: 'Failed to add account',
};

function failureOf({ status, nameMismatched }: ReturnType<typeof proofOf>): string {
  if (nameMismatched) return texts.NameMismatched;
  return status ? texts.Default : texts.VerificationFailed;
}

/** Page with the result of a bank account verification. To verify an account, ₹1 is sent to it. */
export default function VerificationScreen() {
  const navigation = useNavigation();
  const message = proofOf(useParams('VerificationScreen')?.message);
  const isProved = message.status && message.nameMatched;
  const title = isProved ? 'Bank Account Verified Successfully' : failureOf(message);

  const goOn = () => {
    EventLogger.actionEvent({ action: 'Continue', pageName: 'VerificationScreen' });
    // Returns to the steps for closing the card. If the verification of a bank account has failed, opens `FDClosure`
    // instead, where the customer can replace the account.
    if (isProved || !message.accountNo) navigation.navigate('DeleteAccountInitiate');
    else navigation.navigate('FDClosure', { bankAccount: message });
  };

  return (
    <ResultPage
      isGood={isProved}
      title={title}
      text={title === texts.VerificationFailed ? undefined : 'We have deposited ₹1 to your account'}
      note={getMaskedNumber(message.accountNo, { mask: 'xxxx' })}
      button="Continue"
      onPress={goOn}
    />
  );
}
