import { type OrderStateName, orderStates } from '../../shared/orders/orderStates';
import { StatusMark } from '../../ui/icons/StatusMark';

const isGood = { bought: true, 'not bought': false, paid: null, open: null };

/** Icon that shows whether an order was successful, failed or is pending. */
export const OutcomeMark = ({ state, size }: { state: OrderStateName; size?: number }) => (
  <StatusMark isGood={isGood[orderStates[state].means]} size={size} />
);
