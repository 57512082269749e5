import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { FdStatus } from '../../../shared/fd/FdStatus';
import { DepositStatus } from './DepositStatus';

/** Shows the FD status from the page's parameters, or the last status that the router has loaded. */
export default function FdStatusPage() {
  const navigation = useNavigation();
  const { status, orderId } = useParams('FDStatusScreen') ?? {};
  return (
    <DepositStatus
      status={status ?? new FdStatus().getStatus()}
      onSeeRefund={orderId ? () => navigation.navigate('RefundDetails', { orderId }) : undefined}
    />
  );
}
