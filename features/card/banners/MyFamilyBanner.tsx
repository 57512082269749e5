/*
 * Reads the customer's family data from the shared query and shows either the number of active
 * members or an invitation to add the first ones. The texts, the arrow and the button share one
 * handler, which logs the press and opens the family page. Whether more members are allowed
 * changes the wording, not the destination.
 */
import { twoDigits } from '../../../core/helpers/dates';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { FamilyPicture } from '../../../shared/card/banners/bannerPictures';
import { familyList } from '../../../shared/family/familyList';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BannerButton } from './BannerButton';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';

/** Banner that opens the page with the family cards. Hidden if family cards aren't available to the customer. */
export function MyFamilyBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // Selects only the data, so loading and failure look the same here: as long as there is no data,
  // the banner stays hidden.
  const family = familyList.useData(({ data }) => data);
  if (!family?.familyScreenToBeShown) return null;

  // These two values are independent. A count of 2 shows the number, and the extra "Add Family
  // Members" line appears below it only while new members are allowed. A count of 0 or a missing
  // count shows the invitation instead.
  const { addOnMembersCount, newFamilyMembersAllowed } = family;
  const handlePressBanner = () => {
    amplitudeLogEvent(amplitudeEvents.FAMILY_ENTRY_ACTION, { Entry_Point: 'MyFamilyBanner' });
    // The count and the permission are logged with the press, so the event records which form of
    // the banner the customer saw.
    EventLogger.actionEvent({
      ...{ action: 'FamilyBannerClicked', pageName: 'MyQuorvel' },
      ...{ addOnMembersCount, newFamilyMembersAllowed },
    });
    navigation.navigate('FamilyPrimaryDashboard');
  };
  return (
    <FeatureBanner
      heading="My Family"
      picture={<FamilyPicture />}
      onPress={handlePressBanner}
      onArrowPress={handlePressBanner}
      arrowLabel="See my family’s cards"
      action={
        <BannerButton
          text={newFamilyMembersAllowed ? 'Invite Family' : 'Check Family Members'}
          onPress={handlePressBanner}
        />
      }
    >
      {addOnMembersCount ? (
        <>
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
            Active User
          </VynText>
          <VynText size="xl" fontStyle="bold" textAlign="left">
            {twoDigits(addOnMembersCount)}
          </VynText>
          {newFamilyMembersAllowed && (
            <VynText size="xxs" textAlign="left">
              Add Family Members
            </VynText>
          )}
        </>
      ) : (
        <BannerTexts
          title="Add Family Members"
          text="Share your credit limit with your loved ones within minutes"
        />
      )}
    </FeatureBanner>
  );
}
