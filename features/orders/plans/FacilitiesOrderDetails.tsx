/*
 * Shows the plan given by the route parameter `orderNo`, or redirects to the order history without
 * one; the key remounts `PlanDetails` for another number, so no state of the previous plan
 * remains.
 */
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import { Redirect } from '../../../ui/Redirect';
import { PlanDetails } from './PlanDetails';

export default function FacilitiesOrderDetails() {
  const { orderNo, returnScreen } = useParams('FacilitiesOrderDetails') ?? {};
  const onBack = useReturnToScreen(returnScreen);
  return orderNo ? (
    <PlanDetails key={orderNo} orderNo={orderNo} onBack={onBack} />
  ) : (
    <Redirect to="OrderHistory" />
  );
}
