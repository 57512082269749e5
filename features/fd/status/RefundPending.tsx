import { DepositStatus } from './DepositStatus';

/**
 * Shows that a refund hasn't arrived. The text fits pending and failed refunds, because the page doesn't know which one
 * it is.
 */
const RefundPending = () => (
  <DepositStatus status="REFUND_IN_PROGRESS" title="Your refund hasn’t arrived yet" />
);
export default RefundPending;
