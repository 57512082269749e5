import { DepositStatus } from './DepositStatus';

/**
 * Says that the refund for an FD hasn't arrived. The text must fit both pending and failed refunds, because the page
 * doesn't know the status.
 */
const RefundPending = () => (
  <DepositStatus
    status="REFUND_IN_PROGRESS"
    title="Your refund hasn’t arrived yet"
    text="Please check again later, or ask us for help."
  />
);
export default RefundPending;
