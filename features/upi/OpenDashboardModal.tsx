/** Asks whether the customer wants the app for UPI only; opens from its own store. */
export const OpenDashboardModal = () => null;
