/*
 * Lists the operators for a postpaid number and fetches the bill as soon as one is pressed. The
 * number must already be in the bill store, and the chosen operator is added to it before the
 * request. A bill that is due leads on to the payment, while an error with a message replaces the
 * list with an error page. That message takes precedence over a failure to load the operators.
 */
import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { BBPS_CATEGORY_ENUMS } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { MOBILE_NUMBER } from '../../../shared/bills/Bill';
import { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { Redirect } from '../../../ui/Redirect';
import { SectionTitle } from '../../../ui/SectionTitle';
import { BillerList, useBillers } from '../BillerList';
import { BillPage } from '../BillPage';
import type { ListedBiller } from '../bbps/billers';
import { billersWords, fetchBill, toPayment } from '../bbps/fetchBill';
import { useBBPSStore } from '../bbps/useBBPSStore';

const pageName = 'PostpaidOperator';

/** Asks for the mobile operator of a postpaid number and fetches the bill. */
export default function PostpaidOperator() {
  const number = useBBPSStore(({ billPayload }) => billPayload[MOBILE_NUMBER]);
  // The check sits in a wrapper, so without a number `Operators` never mounts: no operators are
  // loaded and no page event is logged before the redirect.
  return number ? <Operators /> : <Redirect backTo="PostpaidRecharge" />;
}

function Operators() {
  const navigation = useNavigation();
  const { billers, failure, refresh } = useBillers(BBPS_CATEGORY_ENUMS.MOBILE_POSTPAID);
  const { isBusy, run } = useTask();
  /** Error message of the operator if there is no bill. */
  const [refusal, setRefusal] = useState<string>();
  useEffect(() => EventLogger.pageEvent({ pageName }), []);
  useFocusEffect(() => void refresh());

  const choose = useStableCallback(({ billerId, billerName, itemIconUrl }: ListedBiller) => {
    EventLogger.actionEvent({ action: 'OperatorSelected', pageName, billerName });
    run(async () => {
      // `fetchBill` takes no arguments, so the operator has to be in the store before the call.
      // `setState` merges only the top level, so `customerDataPayload` is replaced as a whole and
      // keeps nothing from an operator chosen earlier.
      useBBPSStore.setState({ customerDataPayload: { billerId, billerName, itemIconUrl } });
      try {
        if ((await fetchBill()) === 'due') return toPayment(navigation);
      } catch (error) {
        // An expired session sets no message here. For other errors the operator's own words come
        // first, and the general text is used if there are none.
        if (!isSessionExpired(error))
          setRefusal(billersWords(error) ?? ErrorEnums.DATA_NOT_AVAILABLE.errorDescription);
      }
    });
  });
  // The message has to be cleared, or it would keep covering the list. The bill isn't requested
  // again: the customer returns to the operators and chooses once more.
  const tryAgain = () => {
    setRefusal(undefined);
    refresh();
  };
  return (
    <BillPage
      title="Network Operator"
      onBackPress={() => {
        EventLogger.actionEvent({ action: 'backPressed', pageName });
        navigation.goBack();
        return true;
      }}
      isLoading={isBusy}
      {...(refusal === undefined
        ? failure
        : {
            isError: true,
            errorConfig: {
              errorTitle: 'We couldn’t load your bill',
              errorDescription: refusal,
              onRetryPress: tryAgain,
            },
          })}
    >
      <BillerList
        billers={billers}
        label="Search operator"
        header={<SectionTitle title="Select Network Operator" />}
        onPress={choose}
      />
    </BillPage>
  );
}
