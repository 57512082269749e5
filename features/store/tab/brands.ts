/** Whose gift cards people look for most. */
export const brands = ['Amazon', 'Flipkart', 'Swiggy', 'Zomato'] as const;
