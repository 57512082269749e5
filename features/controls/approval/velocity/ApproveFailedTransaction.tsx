import { useEffect, useRef, useState } from 'react';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { toast } from '../../../../platform/toast';
import { SELECTED_TRANSACTION_DATA } from '../../../../shared/notifications/SELECTED_TRANSACTION_DATA';
import { Screen } from '../../../../ui/Screen';
import {
  checkVelocityStatus,
  type Details,
  type Failure,
  getVelocityTransactionDetails,
  type NamedTransaction,
  sendAnswer,
} from './unusualPurchase';
import { useIsInFront } from './useIsInFront';
import { useNamedTransaction } from './useNamedTransaction';
import { VelocityDeclineContainer } from './VelocityDeclineContainer';
import { viewStates } from './viewStates';

/** Asks the customer whether they made a purchase that was declined as unusual. */
export default function ApproveFailedTransaction() {
  const named = useNamedTransaction();
  return <Question key={named.transactionId} named={named} />;
}

function Question({ named }: { named: NamedTransaction }) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [viewState, setViewState] = useState<keyof typeof viewStates>('DEFAULT');
  const [details, setDetails] = useState<Details>();
  const isAnswered = useRef(false);
  const isInFront = useIsInFront();

  const navigateToDashboard = () => {
    Object.assign(SELECTED_TRANSACTION_DATA, { transactionId: null, data: null });
    navigation.navigate('DashBoardHome');
  };

  const fail = (failure: Failure) => {
    if (!failure) return;
    toast.show(failure.toast, 'long');
    navigateToDashboard();
  };

  const load = async () => {
    const loaded = await getVelocityTransactionDetails(named);
    if (!isInFront()) return;
    if (!loaded || 'toast' in loaded) return fail(loaded);
    setDetails(loaded);
    const failure = loaded.toCheck && (await checkVelocityStatus(loaded.toCheck));
    // The customer may have answered during the status check. An error of the check is ignored then, because the page
    // shows whether the answer was sent.
    if (failure && !isAnswered.current && isInFront()) fail(failure);
  };

  useEffect(() => EventLogger.pageEvent({ pageName: 'ApproveFailedTransaction' }), []);
  // Loads the purchase again when the customer returns to this page, because responses are ignored while another page
  // is open.
  useFocusEffect(() => {
    if (!details) load();
  });

  const answer = (isOwn: boolean) =>
    run(async () => {
      if (!details || isAnswered.current) return;
      isAnswered.current = true;
      const result = await sendAnswer(details, isOwn);
      if (typeof result === 'string') return setViewState(result);
      // The request has ended. If it failed, the customer can press one of the buttons again.
      isAnswered.current = false;
      if (!result) return;
      toast.show(result.toast, 'long');
      if (isInFront()) return navigateToDashboard;
    });

  const asks = viewState === 'DEFAULT';
  return (
    <Screen navigation={navigation} isLoading={!details || isBusy}>
      {details && (
        <VelocityDeclineContainer
          view={viewStates[viewState]}
          purchase={details.purchase}
          onBack={navigateToDashboard}
          onPrimary={() => (asks ? answer(true) : navigateToDashboard())}
          onSecondary={() => answer(false)}
        />
      )}
    </Screen>
  );
}
