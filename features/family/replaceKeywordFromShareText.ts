/** Greets the member in a text that goes to them. */
export const replaceKeywordFromShareText = (text: string, firstName: string | null | undefined): string =>
  text.replace('<addonname>', () => firstName ?? '');
