const channels = () => ({
  allowATM: true,
  atmLocked: false,
  atmLockedByParent: false,
  allowContactless: true,
  contactlessLocked: false,
  contactlessLockedByParent: false,
  allowEcom: true,
  ecomLocked: false,
  ecomLockedByParent: false,
  allowPOS: true,
  posLocked: false,
  posLockedByParent: false,
  allowDebit: true,
  debitLockedByParent: false,
});

/** What one card may do. */
export const cardControl = (cardToken: string) => ({
  token: `ctl-${cardToken}`,
  parentAuthControlToken: `par-${cardToken}`,
  controls: {
    domestic: { ...channels(), allowBharatQR: true, bharatQRLocked: false, bharatQRLockedByParent: false },
    international: channels(),
    generic: {
      allowSwipeToPay: true,
      swipeToPayLocked: false,
      allowOverLimit: true,
      overLimitLocked: false,
    },
  },
});
export type CardControl = ReturnType<typeof cardControl>;

/** How much one payment may be, at most and by channel. */
export const limits = (token: string) => ({
  token,
  amountLimit: 50_000,
  transactionLimits: {
    domesticTransactionLimits: {
      ecomLimit: 40_000,
      posLimit: 30_000,
      atmLimit: 10_000,
      contactlessLimit: 5000,
      bharatQRLimit: 20_000,
      ecomCofLimit: 15_000,
      tapAndPayLimit: 5000,
    },
    internationalTransactionLimits: {
      ecomLimit: 40_000,
      posLimit: 30_000,
      atmLimit: 10_000,
      contactlessLimit: 5000,
      ecomCofLimit: 15_000,
      tapAndPayLimit: 5000,
    },
  },
});
export type Limits = ReturnType<typeof limits>;
