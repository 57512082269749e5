interface OrderUpdateDetails {
  title: string;
  description: string;
  /** True if the step also shows the courier's tracking number. */
  showAdditionalDetails: boolean;
}

const refunded: OrderUpdateDetails = {
  title: 'Refund Initiated',
  description: 'The amount will be credited within 3-5 working days.',
  showAdditionalDetails: false,
};

const updates: Readonly<Record<string, OrderUpdateDetails>> = {
  pending: {
    title: 'Order Received',
    description: 'Your order is confirmed, and it will be shipped soon.',
    showAdditionalDetails: false,
  },
  processing: {
    title: 'On the way',
    description: 'Your order has been picked up, and it will be delivered soon.',
    showAdditionalDetails: true,
  },
  complete: {
    title: 'Delivered',
    description: 'Your order is delivered successfully.',
    showAdditionalDetails: false,
  },
};

/**
 * Returns the texts for a courier's delivery status. Other statuses, such as "canceled" and "returned", get the texts
 * for a refund.
 */
export const getOrderUpdateDetails = (status: string): OrderUpdateDetails =>
  Object.hasOwn(updates, status) ? updates[status] : refunded;
