import { useState } from 'react';
import { serverTime } from '../../../../core/helpers/serverTime';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { toast } from '../../../../platform/toast';
import { Screen } from '../../../../ui/Screen';
import {
  getVelocityTransactionDetails,
  isAnswered,
  type NamedTransaction,
  type UnusualPurchase,
} from './unusualPurchase';
import { useIsInFront } from './useIsInFront';
import { useNamedTransaction } from './useNamedTransaction';
import { VelocityDeclineContainer } from './VelocityDeclineContainer';
import { closingViews } from './viewStates';

/**
 * Time after a declined purchase during which the customer can answer "Did you make this purchase?", in milliseconds.
 */
const ANSWER_WINDOW_MS = 15 * 60_000;

/**
 * Page that opens on iOS when the customer taps the push notification about a declined purchase. The page asks whether
 * the customer made the purchase. If it is too late to answer, the page says so.
 */
export default function VelocityDeclineTransaction() {
  const named = useNamedTransaction();
  return <Answerable key={named.transactionId} named={named} />;
}

function Answerable({ named }: { named: NamedTransaction }) {
  const navigation = useNavigation();
  const isInFront = useIsInFront();
  const [responseData, setResponseData] = useState<UnusualPurchase>();
  const [result, setResult] = useState<keyof typeof closingViews>();

  const load = async () => {
    const details = await getVelocityTransactionDetails(named);
    if (!details || !isInFront()) return;
    if ('toast' in details) {
      toast.show(details.toast, 'long');
      return navigation.navigate('DashBoardHome');
    }
    const { purchase, transactionId } = details;
    const isLate = serverTime() - Number(purchase.transactionTimeStamp) > ANSWER_WINDOW_MS;
    if (!isAnswered(transactionId) && !isLate) return navigation.replace('ApproveFailedTransaction');
    setResponseData(purchase);
    setResult(isAnswered(transactionId) ? 'RESUBMITTED' : 'TIMEOUT');
  };

  useFocusEffect(() => {
    if (!result) load();
  });

  return (
    <Screen navigation={navigation} isLoading={!result}>
      {result && (
        <VelocityDeclineContainer
          view={closingViews[result]}
          purchase={responseData}
          onPrimary={() => navigation.navigate('DashBoardHome')}
        />
      )}
    </Screen>
  );
}
