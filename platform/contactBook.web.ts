import type { ContactBook } from './contactBook';

/** Browsers don't give web pages access to the address book. */
export const contactBook: ContactBook = { all: async () => [] };
