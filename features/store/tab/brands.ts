/** Brands whose gift cards customers search for most. */
export const brands = ['Amazon', 'Flipkart', 'Swiggy', 'Zomato'] as const;
