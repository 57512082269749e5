/** Replaces the curly apostrophes that iPhones type, so that a search for "Domino’s" finds "Domino's". */
export const plainApostrophes = (text: string): string => text.replace(/[‘’]/g, "'");
