/*
 * Confirms to the customer that a refund transfer has been requested and leads on to the home
 * screen. It sends no request itself.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ResultPage } from '../../../ui/ResultPage';

export default function RefundSuccess() {
  const navigation = useNavigation();
  // Without an amount, the text leaves out this part; 250 gives "Refund transfer of Rs 250 has
  // been initiated", and 0 is still shown.
  const amount = useParams('RefundSuccess')?.amount;
  return (
    <ResultPage
      isGood
      title="Transfer Request Received"
      text={`Refund transfer ${amount === undefined ? '' : `of Rs ${amount} `}has been initiated to your bank account as per your request. Refund amount usually takes 5-7 working days to reflect in your bank account.`}
      button="Continue"
      onPress={() => navigation.navigate('HomeScreen')}
    />
  );
}
