import { PRODUCT_CONSTANTS } from '../records/PRODUCT_CONSTANTS';
import { settings } from '../settings';

const documents = {
  mitc: 'most-important-terms',
  privacy: 'privacy',
  tnc: 'terms',
  emi: 'instalments',
  keyFact: 'key-facts',
} as const;

export type LegalDocument = keyof typeof documents;
type Documents = Record<LegalDocument, string>;

const each = <Value>(keys: readonly string[], make: (key: string) => Value): Record<string, Value> =>
  Object.fromEntries(keys.map((key) => [key, make(key)]));

const addresses = (folder: string) =>
  // This cast is safe, because the keys are those of `documents`.
  each(Object.keys(documents), (key) => `${folder}/${documents[key as LegalDocument]}`) as Documents;

/** URLs of the legal documents, by bank code and product type. */
export const mitcObj: Readonly<Record<string, Readonly<Record<string, Documents>>>> = each(
  Object.keys(PRODUCT_CONSTANTS.banks),
  (bank) =>
    each(Object.keys(PRODUCT_CONSTANTS.products), (product) =>
      addresses(`${settings.webUrl}/legal/${bank}/${product}`.toLowerCase()),
    ),
);
