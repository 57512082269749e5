/** Whether a text has the form of a UPI ID: "name@bank". */
export const isUpiId = (text: string): boolean => /^[^\s@]+@[^\s@]+$/.test(text.trim());
