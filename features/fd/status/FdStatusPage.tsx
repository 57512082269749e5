import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { FdStatus } from '../../../shared/fd/FdStatus';
import { DepositStatus } from './DepositStatus';

/**
 * Shows the status of an FD from the page's parameters. Without parameters, shows the last status that the app has
 * loaded.
 */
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
