import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { toast } from '../../../platform/toast';
import { CashPicture } from '../../../shared/card/banners/bannerPictures';
import { loanOffer, mayBorrow } from '../../../shared/loans/loanOffer';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BannerButton } from './BannerButton';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';

const pageName = 'DashboardMyQuorvel';

interface PersonalLoanBannerProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Called with true if a loan is offered. The card tab then also shows VynCash at the top. */
  setVynCashBanner?: (show: boolean) => void;
}

/**
 * Banner that opens the customer's loans. If a loan is offered to the customer, the banner also has an "Apply Now"
 * button.
 */
export function PersonalLoanBanner({ navigation, setVynCashBanner }: PersonalLoanBannerProps) {
  const data = loanOffer.useData((state) => state.data);
  /**
   * True after the first request for the loan offer has ended. The query's `hasFailed` can't be used instead, because it
   * becomes false during each new request, and the banner would disappear.
   */
  const [hasEnded, setHasEnded] = useState(false);
  /**
   * True if the request for the loan offer got no response. The "Apply Now" button is visible then, because the loan
   * application checks the offer again.
   */
  const [isUnanswered, setIsUnanswered] = useState(false);
  useFocusEffect(() => {
    loanOffer
      .fetch()
      .then(
        (offer) => {
          setIsUnanswered(false);
          if (mayBorrow(offer)) setVynCashBanner?.(true);
        },
        (error) => {
          if (isSessionExpired(error) || httpStatusOf(error) !== undefined) return;
          setIsUnanswered(true);
          sendErrorToFirebase(`Error in getEligibilityData in DashBoardMyQuorvel index ${error}`);
          toast.show('Error in Service', 'long');
        },
      )
      .finally(() => setHasEnded(true));
  });
  if (!data && !hasEnded) return <Skeleton style={styles.placeholder} />;

  const apply = () => {
    EventLogger.actionEvent({ pageName, action: 'ApplyNowCta' });
    navigation.navigate('PlccStory', { eligible: true, fromBanner: true });
  };
  const openLoans = () => {
    const action = 'VynCashDashboardCta';
    EventLogger.actionEvent({ pageName, action });
    amplitudeLogEvent(amplitudeEvents.VYNCASH_APPLICATION_FLOW, {
      screen_name: pageName,
      action_name: action,
    });
    navigation.navigate('MyLoanDashboard');
  };
  const isOffered = isUnanswered || (data !== undefined && mayBorrow(data));
  return (
    <FeatureBanner
      heading="VynCash"
      picture={<CashPicture />}
      onArrowPress={openLoans}
      arrowLabel="Open my loans"
      action={isOffered && <BannerButton text="Apply Now" onPress={apply} />}
    >
      <BannerTexts title="VynCash" text="Transfer cash from your Quorvel, within seconds" />
    </FeatureBanner>
  );
}

const styles = StyleSheet.create({
  placeholder: { width: '100%', height: 138, borderRadius: DIMENSIONS.BORDER_RADIUS_3 },
});
