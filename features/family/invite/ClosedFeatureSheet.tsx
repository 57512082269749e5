import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { type Family, familyList } from '../../../shared/family/familyList';
import { VynButton } from '../../../ui/buttons/VynButton';
import { WarningSheet } from './WarningSheet';

const texts = {
  notEligible: () => [
    'Sorry, you are not eligible!',
    'VeVidozi is currently in early access and open to limited people.',
  ],
  usedUp: () => [
    'Oops, Add-on cards limit exhausted!',
    `VeVidozi is currently limited to ${remoteConfigValues.myfamily.addonLimit} add-on cards only.`,
  ],
};

/**
 * Returns the reason why the customer can't invite anyone. Returns null if the customer can invite people, or if that
 * isn't known yet.
 */
function obstacleIn(family?: Family): keyof typeof texts | null {
  if (family?.familyScreenToBeShown === false) return 'notEligible';
  return family?.newFamilyMembersAllowed === false ? 'usedUp' : null;
}

/** Covers the invitation form if the customer can't invite anyone. Every button of the sheet opens the home page. */
export function ClosedFeatureSheet() {
  const navigation = useNavigation();
  const family = familyList.useData(({ data }) => data);
  const reason = obstacleIn(family);
  const goHome = () => navigation.navigate('HomeScreen');
  const requestAccess = () => {
    EventLogger.actionEvent({
      action: 'RequestAccess',
      pageName: 'FamilyInvite',
      isFamilyEnabled: family?.familyScreenToBeShown,
    });
    goHome();
  };
  const [title, text] = texts[reason ?? 'usedUp']();
  return (
    <WarningSheet isVisible={reason !== null} onClose={goHome} isSwipeable={false} title={title} text={text}>
      <VynButton text="Request Access" onPress={requestAccess} />
    </WarningSheet>
  );
}
