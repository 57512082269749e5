/** Returns the price minus the 10% that the customer gets back as rewards. */
export const netPrice = (price: number): number => Math.round(price * 90) / 100;
