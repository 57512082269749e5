/** Brands whose gift cards are searched most often. */
export const brands = ['Amazon', 'Flipkart', 'Swiggy', 'Zomato'] as const;
