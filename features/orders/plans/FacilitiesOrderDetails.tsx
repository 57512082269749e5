import { useParams } from '../../../core/navigation/useParams';
import { useWayBack } from '../../../core/navigation/useWayBack';
import { Detour } from '../../../ui/Detour';
import { PlanDetails } from './PlanDetails';

/** One home-service plan. */
export default function FacilitiesOrderDetails() {
  const { orderNo, returnScreen } = useParams('FacilitiesOrderDetails') ?? {};
  const onBack = useWayBack(returnScreen);
  return orderNo ? (
    <PlanDetails key={orderNo} orderNo={orderNo} onBack={onBack} />
  ) : (
    <Detour to="OrderHistory" />
  );
}
