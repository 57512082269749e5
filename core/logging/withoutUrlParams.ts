/** Queries and fragments of addresses carry tokens: what is logged of a text, or of JSON text, ends before them. */
export const withoutUrlParams = (text: string): string =>
  text.replace(/([a-z][a-z\d+.-]*:(?:\\*\/){2}[^\s"<>?#]*)[?#](?:\\+[^"\\]|[^\s"<>\\])*/gi, '$1');
