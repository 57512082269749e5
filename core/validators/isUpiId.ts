/** Returns true if the text looks like a UPI ID: "name@bank". */
export const isUpiId = (text: string): boolean => /^[^\s@]+@[^\s@]+$/.test(text.trim());
