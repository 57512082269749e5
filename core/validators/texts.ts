export const isText = (value: unknown): value is string => typeof value === 'string';
export const trimmedLength = (value: unknown): number => (isText(value) ? value.trim().length : 0);
export const isFilled = (value: unknown): value is string => trimmedLength(value) > 0;
export const isEmpty = (value: unknown): boolean => !isFilled(value);

/** Returns true if the text contains only English letters and spaces, like the names on cards. */
export const isAlphabets = (value: unknown): boolean => isText(value) && /^[A-Za-z ]*$/.test(value);

const lowerCase = (value: unknown) => (isText(value) ? value.toLowerCase() : '');
export const isSame = (one: unknown, other: unknown): boolean => lowerCase(one) === lowerCase(other);

/** Groups digits by four: "1234 5678 9". */
export const inFours = (text: string): string => text.replace(/\s/g, '').replace(/.{4}(?=.)/g, '$& ');
