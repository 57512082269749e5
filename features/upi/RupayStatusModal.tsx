/** Tells how the activation of a RuPay card on UPI ended; opens from its own store. */
export const RupayStatusModal = () => null;
