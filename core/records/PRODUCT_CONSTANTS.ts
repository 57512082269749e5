/**
 * Lists the fixed codes for products, banks, card variants and networks, with display names for
 * banks, and derives union types from the keys. Because of `as const` the values stay literals.
 */
export const PRODUCT_CONSTANTS = {
  products: { UNSECURED: 'UNSECURED', SECURED: 'SECURED', MIGRATION: 'MIGRATION' },
  securedProducts: { QVL: 'QVL', QVL_NO_FD: 'QVL_NO_FD' },
  unSecuredProducts: { QV: 'QV' },
  productObj: { SECURED: ['QVL', 'QVL_NO_FD'], UNSECURED: ['QV'] },
  banks: { SIB: 'SIB', SBM: 'SBM', ZARA: 'ZARA', FED: 'FED', BOB: 'BOB', CSB: 'CSB', IDIB: 'IDIB' },
  /** Display names of the banks. ZARA has no display name, so callers need a fallback such as "banks". */
  bankName: {
    SIB: 'South Indian Bank',
    SBM: 'ZOD Izid',
    FED: 'Federal Bank',
    BOB: 'Bank of Baroda',
    CSB: 'CSB Bank',
    IDIB: 'IDIB Bank',
  },
  bankHavingLogoInFront: ['SIB'],
  variants: { PQ: 'PQ', PC: 'PC', MC: 'MC', VC: 'VC' },
  cardVariants: { PC: 'PLASTIC', MC: 'METAL' },
  networks: { VISA: 'VISA', MASTER_CARD: 'MASTER_CARD', RUPAY: 'RUPAY' },
} as const;

/**
 * Comes from `productObj`, not `products`, so it allows SECURED and UNSECURED but not MIGRATION.
 */
export type ProductType = keyof typeof PRODUCT_CONSTANTS.productObj;
export type BankCode = keyof typeof PRODUCT_CONSTANTS.banks;
export type CardNetwork = keyof typeof PRODUCT_CONSTANTS.networks;
