import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ResultView } from '../../../ui/ResultView';
import { Screen } from '../../../ui/Screen';

/** The refund of a purchase is on its way to the customer's bank account. */
export default function RefundSuccess() {
  const navigation = useNavigation();
  const amount = useParams('RefundSuccess')?.amount;
  return (
    <Screen navigation={navigation} hasSafeArea>
      <ResultView
        isGood
        title="Transfer Request Received"
        text={`Refund transfer ${amount === undefined ? '' : `of Rs ${amount} `}has been initiated to your bank account as per your request. Refund amount usually takes 5-7 working days to reflect in your bank account.`}
        button="Continue"
        onPress={() => navigation.navigate('HomeScreen')}
      />
    </Screen>
  );
}
