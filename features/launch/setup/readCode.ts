export const CODE_LENGTH = 4;

/** The first group of exactly four digits in a message; part of a longer number or of a word is none. */
export const readCode = (message: string): string | undefined => message.match(/\b\d{4}\b/)?.[0];
