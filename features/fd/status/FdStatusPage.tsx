import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { FdStatus } from '../../../shared/fd/FdStatus';
import { DepositStatus } from './DepositStatus';

/** How the deposit stands that a page names, or that the router has read. */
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
