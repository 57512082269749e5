import { recordValidator, required } from '../../../core/errors/basicValidators';
import { stringsAt } from '../../../core/helpers/lookups';
import { type LegalDocument, mitcObj } from '../../../core/links/mitcObj';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

const placeholders: readonly [LegalDocument, string][] = [
  ['mitc', '<MITC link>'],
  ['privacy', '<privacy policy deeplink>'],
];

/**
 * Returns the legal document that `text` links to with a placeholder such as "<MITC link>". Returns undefined if `text`
 * contains no placeholder.
 */
export const documentIn = (text: string): LegalDocument | undefined =>
  placeholders.find(([, placeholder]) => text.includes(placeholder))?.[0];

/** Replaces a placeholder in `text`, such as "<MITC link>", with the URL of the legal document that it stands for. */
export function replaceKeywordFromText(
  text: string,
  bankCode: string | null,
  productType: ProductType,
): string {
  const kind = documentIn(text);
  if (!kind) return text;
  const link = mitcObj[bankCode ?? '']?.[productType]?.[kind] ?? '';
  return placeholders.reduce((filled, [, placeholder]) => filled.replace(placeholder, link), text);
}

/** Fetches the paragraphs that explain what happens when the account is closed. */
export const readDeleteInfo = (): Promise<string[]> =>
  new APIService(API_URLS.customerDeleteAccount, {
    validator: (answer) => required(stringsAt('points', recordValidator(answer)), 'points'),
  }).sendRequest();
