import { useNavigation } from '../../../core/navigation/useNavigation';
import { Avatar } from '../../../ui/Avatar';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { Column, Row } from '../Row';
import type { Section } from '../Section';

const holder = {
  firstName: 'Asha',
  lastName: 'Rao',
  line1: '12 Lake Road',
  line2: 'Indiranagar',
  city: 'Bengaluru',
  pinCode: '560038',
};
const nothingKnown = {
  ...{ fatherName: false, motherName: false, occupationType: false },
  ...{ maritalStatus: false, nationality: false },
};

/**
 * Shows buttons for family pages that are hard to reach in the app. Some of these pages aren't linked from any other
 * page, and some only open if the phone is in a certain location.
 */
function Pages() {
  const { navigate } = useNavigation();
  return (
    <Column>
      <UnderlineButton text="FamilyWelcome" onPress={() => navigate('FamilyWelcome')} />
      <UnderlineButton
        text="FamilyOnboardingConfirm"
        onPress={() => navigate('FamilyOnboardingConfirm', { cardHolderDelta: nothingKnown })}
      />
      <UnderlineButton text="FamilyAddressDetails" onPress={() => navigate('FamilyAddressDetails')} />
      {(['mismatch', 'unserviceable'] as const).map((reason) => (
        <UnderlineButton
          key={reason}
          text={`FamilyLocationMisMatch, ${reason}`}
          onPress={() =>
            navigate('FamilyLocationMisMatch', { reason, city: 'Shillong', primaryCardholderDetails: holder })
          }
        />
      ))}
    </Column>
  );
}

export const family: Section = {
  title: 'Family',
  specimens: [
    ['Pages', Pages],
    [
      'Avatar',
      () => (
        <Row>
          <Avatar placeholder="AR" width={40} height={40} />
          <Avatar width={40} height={40} />
          <Avatar placeholder="V" width={64} height={64} roundedPlaceholder={false} />
        </Row>
      ),
    ],
  ],
};
