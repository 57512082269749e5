/**
 * Defines the product types and a type guard for unknown input.
 */
const productTypes = { VOUCHERS: 'VOUCHER', HOMESERVICE: 'HOME_SERVICES', DEFAULT: 'DEFAULT' } as const;

export type ProductKind = (typeof productTypes)[keyof typeof productTypes];

export const Product = {
  productTypes,
  // Compares with the values, not the keys: "VOUCHER" passes, "VOUCHERS" doesn't.
  isValid: (type: unknown): type is ProductKind => Object.values<unknown>(productTypes).includes(type),
};
