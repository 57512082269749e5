import type { ContactBook } from './contactBook';

/** No browser shows a page all contacts. */
export const contactBook: ContactBook = { all: async () => [] };
