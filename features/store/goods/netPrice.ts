/** Returns the price without the 10% that the customer gets back as rewards: 500 → 450. */
export const netPrice = (price: number): number => Math.round(price * 90) / 100;
