/*
 * Lists the customer's deposits and offers a higher credit limit if that is allowed. The list
 * comes from the shared deposits store, which is asked for data whenever the page gets focus,
 * while permission to add money is read once when the page is mounted. Each deposit then goes to a
 * card for open deposits or to a banner for those that are pending or failed.
 */
import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { deposits, type FdAccount } from '../../../shared/fd/deposits';
import { FD_FailedStatus } from '../../../shared/fd/fdBannerTexts';
import { readCreditLimitIncrease } from '../../../shared/fd/readCreditLimitIncrease';
import { ScreenRecordGuard } from '../../../shared/launch/guards/ScreenRecordGuard';
import { useIsMoving } from '../../../shared/repayment/oldCard/offeredMove';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { PageColumn } from '../PageColumn';
import { FDCard } from './FDCard';
import { FDStatusBanner_FED } from './FDStatusBanner_FED';

const pageName = 'MyFDPage';

/** Lists the FDs that secure the card. The customer can add money to an FD to increase the credit limit. */
export default function MyFDPage() {
  const navigation = useNavigation();
  const { data: accounts, hasFailed } = deposits.useData();
  // Starts as false and stays so if the check fails, so the offer appears only after a positive
  // answer.
  const [mayTopUp, setMayTopUp] = useState(false);
  const isMoving = useIsMoving();

  // Runs on each focus and not just on mounting, so returning from another page gives the store a
  // chance to update the list.
  useFocusEffect(() => {
    ScreenRecordGuard.forbidScreenRecord();
    EventLogger.pageEvent({ pageName: 'Page_FDDetails' });
    deposits.fetchIfNeeded();
  });
  // An expired session isn't reported as an error here. Other failures are logged but not shown to
  // the customer, because the list of deposits works without this answer.
  useEffect(() => {
    readCreditLimitIncrease().then(setMayTopUp, (error) => {
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getIncCreditLimitEligibility, ${error}`);
    });
  }, []);

  const raiseLimit = () => {
    EventLogger.actionEvent({ action: 'IncreaseLimitClicked', pageName, type: 'FD', topup: 'true' });
    navigation.navigate('LimitIncreaseLandingPage');
  };
  // Used by both the Retry button and the pull gesture. The data has to be invalidated first,
  // because fetchIfNeeded may otherwise skip the request.
  const refetch = () => {
    deposits.invalidate();
    deposits.fetchIfNeeded();
  };
  // The loading state covers just the time before there is a list or a failure, so a list that is
  // already there stays visible during a refresh. A failure hides the list and shows the retry
  // button. An empty list gets its own message, which undefined accounts don't trigger. A deposit
  // without a number uses its position as the key.
  return (
    <ScreenWithHeader navigation={navigation} title="My Fixed Deposit" isLoading={!accounts && !hasFailed}>
      <PageColumn refreshControl={<PullToRefresh onRefresh={refetch} />}>
        {mayTopUp && !isMoving && (
          <ActionRow
            icon="arrow-upward"
            title="Increase Credit Limit"
            text={'Want a higher credit limit?\nGo right ahead and increase it.'}
            onPress={raiseLimit}
          />
        )}
        {hasFailed && (
          <ListError hasFailed header="We couldn’t load your FDs" description="Please try again.">
            <VynButton text="Retry" onPress={refetch} />
          </ListError>
        )}
        {!hasFailed && accounts?.length === 0 && (
          <ListError
            header="You have no fixed deposit"
            description="If you open an FD for your card, it will show here."
          />
        )}
        {!hasFailed && accounts?.map((data, index) => <Deposit key={data.accountNo ?? index} data={data} />)}
        <BrandAndBankContainer
          brandLogoSize={{ width: 50, height: 40 }}
          bankLogoSize={{ width: 80, height: 40 }}
        />
      </PageColumn>
    </ScreenWithHeader>
  );
}

/**
 * FD_FailedStatus covers pending deposits as well as failed ones, so both get the banner. A
 * deposit without a status is still looked up as a string.
 */
const Deposit = ({ data }: { data: FdAccount }) =>
  FD_FailedStatus.includes(data.status ?? '') ? <FDStatusBanner_FED data={data} /> : <FDCard data={data} />;
