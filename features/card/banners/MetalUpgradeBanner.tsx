/*
 * Shows the metal card offer once the reissuance data is there and no outstanding deficit blocks
 * it. A press on the texts or the arrow is reported to both loggers, and then the same data is
 * handed to the upgrade page.
 */
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { MetalCardPicture } from '../../../shared/card/banners/bannerPictures';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';
import { useReissuance } from './useReissuance';

/** Asks customers who can get a metal card to confirm the delivery address. */
export function MetalUpgradeBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const refData = useReissuance();
  // The deficit counts only for a metal upgrade, and a missing deficit is taken as 0. An upgrade
  // with a deficit of 500 is locked; one with 0 or no deficit is not.
  const isLocked = refData?.isMetalUpgrade === true && (refData.deficitAmount ?? 0) > 0;
  // Without data the banner takes up no space, not even for a placeholder.
  if (!refData || isLocked) return null;

  const onPress = () => {
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: 'metalUpgradeDetails_open' });
    EventLogger.actionEvent({
      action: 'MetalUpgradeBannerClick',
      pageName: 'MyQuorvelDashBoard',
      type: 'unlocked',
    });
    navigation.navigate('MetalUpgrade', { refData });
  };

  return (
    <FeatureBanner
      picture={<MetalCardPicture />}
      onPress={onPress}
      onArrowPress={onPress}
      arrowLabel="Confirm details for my metal card"
    >
      <BannerTexts
        title="Metal Card is Unlocked"
        text="We have upgraded you to a brand new metal card. Confirm details for card delivery"
      />
    </FeatureBanner>
  );
}
