import { DepositStatus } from './DepositStatus';

/** The refund hasn't arrived, or has to be tried again. */
const RefundPending = () => <DepositStatus status="REFUND_IN_PROGRESS" />;
export default RefundPending;
