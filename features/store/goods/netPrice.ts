/** What a product costs once a tenth of its price has come back as value. */
export const netPrice = (price: number): number => Math.round(price * 90) / 100;
