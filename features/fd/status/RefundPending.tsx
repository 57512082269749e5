import { DepositStatus } from './DepositStatus';

/** Shows that a refund is pending or has failed: the page isn't told which. */
const RefundPending = () => (
  <DepositStatus status="REFUND_IN_PROGRESS" title="Your refund hasn’t arrived yet" />
);
export default RefundPending;
