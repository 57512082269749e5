/*
 * Combines the shared rent terms with the outcome of the latest request to choose between nothing,
 * a skeleton and the full banner. Each time the screen gains focus the terms are requested again.
 * A press is logged first and then either opens the rent page or shows a toast, depending on the
 * shared feature status.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { RentPicture } from '../../../shared/card/banners/bannerPictures';
import { askForRentTerms, rentLockOf, rentTerms } from '../../../shared/rent/rentTerms';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BannerButton } from './BannerButton';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';
import { featureStatus, QuorvelFeatureStatus } from './QuorvelFeatureStatus';

/** Banner that opens the page for rent payments. Hidden if the customer can't pay rent in the app. */
export function RentBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const terms = rentTerms.useData(({ data }) => data);
  /** True if the latest request for the rent terms was successful. Undefined until the first response arrives. */
  const [isRead, setIsRead] = useState<boolean>();
  // `void` discards the promise, so the effect returns nothing. During a later request `isRead`
  // keeps its previous value, which spares the customer a second skeleton.
  useFocusEffect(() => void askForRentTerms().then(setIsRead));

  // Comes before the skeleton, so a customer without terms, or with locked ones, never sees a
  // placeholder that then vanishes.
  if (!terms || terms.isLocked) return null;
  if (isRead === undefined) return <Skeleton style={styles.placeholder} />;
  // Terms from an earlier request may still be in the query after a failed one; they aren't shown
  // then.
  if (!isRead || terms.ruleCondition === 'MIGRATION') return null;

  const open = () => {
    EventLogger.actionEvent({ action: 'RentBannerClick', pageName: 'MyQuorvel' });
    amplitudeLogEvent(amplitudeEvents.RENT_ENTRY_ACTION, { Action_Name: 'Banner_click' });
    // This lock comes from the shared feature list and is checked at the moment of the press, so a
    // change since the last render still counts. It is separate from the lock in the rent terms
    // below.
    if (featureStatus.isFeatureLocked(QuorvelFeatureStatus.FEATURES.RENT))
      featureStatus.showDisabledMessage();
    else navigation.navigate('RentDashboard');
  };
  // If the terms give a lock, its text replaces the usual title and the button is drawn as
  // inactive. Undefined means that the customer can pay.
  const lock = rentLockOf(terms);
  return (
    <FeatureBanner
      heading="My Rent"
      picture={<RentPicture />}
      onPress={open}
      onArrowPress={open}
      arrowLabel="Open my rent payments"
      action={<BannerButton text="Pay Now" onPress={open} disabled={lock !== undefined} />}
    >
      {lock ? (
        <BannerTexts title={lock} />
      ) : (
        <BannerTexts title="Pay and Manage Rent" text="Transfer Rent Instantly" />
      )}
    </FeatureBanner>
  );
}

const styles = StyleSheet.create({
  placeholder: { width: '100%', height: 180, borderRadius: DIMENSIONS.BORDER_RADIUS_3 },
});
