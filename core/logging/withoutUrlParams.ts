/** Removes queries and fragments from all URLs in a text, because they can contain tokens. */
export const withoutUrlParams = (text: string): string =>
  text.replace(/([a-z][a-z\d+.-]*:(?:\\*\/){2}[^\s"<>?#]*)[?#](?:\\+[^"\\]|[^\s"<>\\])*/gi, '$1');
