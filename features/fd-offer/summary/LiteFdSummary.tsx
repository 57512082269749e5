/*
 * Sends the confirmation of the amount in `FD_OFFER_DATA` when the page gets focus, and moves on
 * to `LiteDirectOffer` through the `goOn` callback. Until a confirmation has failed, the page
 * stays in its loading state. After a failure, `depositRows` turns the same record into rows for
 * `SummaryList`, and the Proceed button confirms again.
 */
import { useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { loadPage } from '../../../core/navigation/loadPage';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { analytics } from '../../../platform/analytics';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { getMetalStatus } from '../../../shared/fd/depositFigures';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { needsOffer } from '../neededOffer';
import { approvedOffer } from '../price/PricedOffer';
import { useConfirmFd } from '../price/useConfirmFd';
import { depositRows } from './depositRows';
import { MetalModal } from './MetalModal';
import { SummaryList } from './SummaryList';

const pageName = 'LiteFdSummary';

/**
 * Confirms the chosen deposit as soon as the page opens. The applicant only sees the summary if the confirmation fails.
 */
function Summary() {
  const navigation = useNavigation();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const deposit = useObserved(() => FD_OFFER_DATA.fdAmount);
  const { isBusy, confirm, hasFailed } = useConfirmFd({
    pageName,
    offer: approvedOffer,
    goOn: () => navigation.navigate('LiteDirectOffer'),
  });

  useFocusEffect(() => {
    analytics.event('Onboarding_Status', { page: pageName });
    EventLogger.pageEvent({ pageName });
    loadPage('LiteDirectOffer');
    // Reads the record when the effect runs, so an amount changed on `FDSelection` is the one sent
    // after the return to this page.
    confirm(FD_OFFER_DATA.fdAmount);
  });

  // `!hasFailed` covers the moments before the first request starts and after it succeeds, when
  // `isBusy` alone would let the summary flash up.
  const isLoading = isBusy || !hasFailed;
  // Returns true even when it ignores the press during loading, so that the back button's default
  // action doesn't run as well.
  const goBack = () => {
    if (!isLoading) navigation.goBack();
    return true;
  };
  const isMetal = getMetalStatus({ amount: deposit, forAmt: true });
  const rows = depositRows(
    { ...FD_OFFER_DATA, isMetal },
    { onChange: () => navigation.navigate('FDSelection'), onWantMetal: () => setIsModalVisible(true) },
  );
  return (
    <Screen
      navigation={navigation}
      onBackPress={goBack}
      isLoading={isLoading}
      footer={<VynButton text="Proceed" onPress={() => confirm(deposit)} />}
    >
      <CommonHeader text="Summary of your FD" onBackPress={goBack} />
      <SummaryList data={rows} />
      <MetalModal isVisible={isModalVisible} closeModal={() => setIsModalVisible(false)} />
    </Screen>
  );
}

/**
 * The amount is checked first: null or 0 leads to `FDSelection`, and `needsOffer` decides only
 * about deposits that have one.
 */
const LiteFdSummary = forApplicants(Summary, () =>
  FD_OFFER_DATA.fdAmount ? needsOffer() : { to: 'FDSelection' },
);
export default LiteFdSummary;
