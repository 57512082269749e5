import { useEffect, useState } from 'react';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { FamilyPicture } from '../../../shared/card/banners/bannerPictures';
import { type MigrationOffer, migrationData } from '../../../shared/fd/migrationData';
import { MigrationHelpers, type MigrationMessage } from '../../../shared/repayment/oldCard/MigrationHelpers';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';

interface Offered {
  offer: MigrationOffer;
  message: MigrationMessage;
}

interface MigrationBannerForFamilyProps {
  navigation: Pick<ScreenNavigation, 'navigate' | 'push' | 'isFocused'>;
}

/** Family cards come with another card: the way to it, for customers of the bank that has none. */
export function MigrationBannerForFamily({ navigation }: MigrationBannerForFamilyProps) {
  const [offered, setOffered] = useState<Offered>();
  const hasBank = useSession((data) => data.bankCode) === PRODUCT_CONSTANTS.banks.ZARA;

  useEffect(() => {
    if (hasBank) loadOffer().then(setOffered);
  }, [hasBank]);

  if (!hasBank || !offered) return null;

  const onPress = async () => {
    try {
      const { offer, message } = offered;
      const route = await MigrationHelpers.getNextScreen({ cohortCode: message.cohortCode, data: offer });
      if (!navigation.isFocused()) return;
      amplitudeLogEvent(amplitudeEvents.FAMILY_ENTRY_ACTION, { Entry_Point: 'MigrationForFamilyBanner' });
      EventLogger.actionEvent({
        action: 'ActionMigrationBanner',
        pageName: 'DashBoard',
        type: message.msgType,
      });
      // A second router above the first would go on by timers of its own.
      if (route === 'StatusScreen') navigation.navigate(route);
      else navigation.push(route, { data: offer, migrationScreen: 'PrimaryControls' });
    } catch (error) {
      EventLogger.errorLog({
        showMessage: true,
        addEvent: true,
        errMsg: 'Something went wrong',
        error,
        type: EventLogger.errorTypes.LOGIC,
        funcName: 'onPress',
        fileName: 'MigrationBanner',
      });
    }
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

async function loadOffer(): Promise<Offered | undefined> {
  const { data: offer, showBanner } = await MigrationHelpers.getMigrationOffer();
  if (!offer || !showBanner) return undefined;
  const message = await MigrationHelpers.updateMessaging(offer);
  migrationData.data.cohortCode = message.cohortCode;
  return { offer, message };
}
