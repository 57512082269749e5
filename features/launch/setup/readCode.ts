export const CODE_LENGTH = 4;

/** The first group of exactly so many digits in a message; part of a longer number or of a word is none. */
export const readCode = (message: string, length = CODE_LENGTH): string | undefined =>
  message.match(new RegExp(`\\b\\d{${length}}\\b`))?.[0];
