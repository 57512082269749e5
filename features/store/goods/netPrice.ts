/** Returns the price minus 10%, which the customer gets back as rewards. */
export const netPrice = (price: number): number => Math.round(price * 90) / 100;
