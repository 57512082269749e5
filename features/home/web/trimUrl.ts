/** An address as analytics take it: from its first dot on, and no value longer than 99 characters. */
export const trimUrl = (url: string): string => url.slice(url.indexOf('.') + 1).slice(0, 99);
