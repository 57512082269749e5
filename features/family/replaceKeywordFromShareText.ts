/** Replaces "<addonname>" with the first name of the family member who will get the text. */
export const replaceKeywordFromShareText = (text: string, firstName: string | null | undefined): string =>
  text.replace('<addonname>', () => firstName ?? '');
