import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { formateAddress } from '../formateAddress';
import { PlacePage } from './PlacePage';
import { useVisitPlace } from './useVisitPlace';

/**
 * Asks where the agent should visit the applicant. This page is for applicants who continue a booking, reschedule a
 * visit, or book another visit after a rejection.
 */
export default function PkycLocationConfirm() {
  const navigation = useNavigation();
  const hasStepBefore = useParams('PkycLocationConfirm')?.pkycBack === true;
  const place = useVisitPlace(navigation, {
    fileName: 'PkycLocationConfirm',
    keepsChoice: true,
    onUnanswered() {
      if (navigation.isFocused()) navigation.navigate('ErrorScreen');
    },
  });
  const isMoving = GLOBAL_DATA.reschedulePkycAttempt[0] && !hasStepBefore;
  const options = place.addresses.map((address, value) => {
    const { lable, description } = formateAddress(address);
    return { label: lable, address: description, value };
  });
  const confirm = () => {
    analytics.event('Action_PkycSetVisitAddress_1');
    place.confirm();
  };
  return (
    <PlacePage
      place={place}
      options={options}
      onConfirm={confirm}
      onBack={hasStepBefore ? () => navigation.navigate('PkycPermanetAddressDocument') : undefined}
      // If the applicant doesn't want to reschedule the visit now, opens `StatusScreen`, which checks whether the visit
      // is still booked.
      onNotNow={isMoving ? () => navigation.navigate('StatusScreen') : undefined}
    />
  );
}
