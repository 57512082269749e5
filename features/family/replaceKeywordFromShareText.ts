/** Inserts the member's first name into a text that the customer shares with them. */
export const replaceKeywordFromShareText = (text: string, firstName: string | null | undefined): string =>
  text.replace('<addonname>', () => firstName ?? '');
