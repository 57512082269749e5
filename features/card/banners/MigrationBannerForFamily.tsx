import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { FamilyPicture } from '../../../shared/card/banners/bannerPictures';
import { useOfferedMove } from '../../../shared/repayment/oldCard/useOfferedMove';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';

interface MigrationBannerForFamilyProps {
  navigation: Pick<ScreenNavigation, 'navigate' | 'push' | 'isFocused'>;
}

/** Banner that lets customers move to a card of another bank, because their current bank has no family cards. */
export function MigrationBannerForFamily({ navigation }: MigrationBannerForFamilyProps) {
  const hasBank = useSession((data) => data.bankCode) === PRODUCT_CONSTANTS.banks.ZARA;
  const move = useOfferedMove({ navigation, migrationScreen: 'PrimaryControls', isWanted: hasBank });
  // Hides the banner while the bank processes the customer's request for the new card.
  if (!move || move.isAtBank) return null;

  const onPress = () => {
    amplitudeLogEvent(amplitudeEvents.FAMILY_ENTRY_ACTION, { Entry_Point: 'MigrationForFamilyBanner' });
    move.onPress();
  };
  return (
    <FeatureBanner
      heading="My Family"
      picture={<FamilyPicture />}
      onPress={onPress}
      onArrowPress={onPress}
      arrowLabel="Add family members"
    >
      <BannerTexts
        title="Add Family Members"
        text="Share your credit limit with your loved ones within minutes"
      />
    </FeatureBanner>
  );
}
