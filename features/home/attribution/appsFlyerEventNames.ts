interface AppsFlyerEvent {
  /** Counts once for each installation. */
  setOnce?: true;
}

/** The steps of customers that the attribution service counts, by the names they have there. */
export const appsFlyerEventNames: Readonly<Record<string, AppsFlyerEvent>> = {
  REFERAL_SHARE_BUTTON: {},
  REFERAL_SCREEN_EVENT: {},
  CONVERSION_REGISTRATION_QUORVELDIRECT: { setOnce: true },
  QVD_APPROVED_UNSECURED: { setOnce: true },
  CONVERSION_UNSECUREDOFFER_QVD: { setOnce: true },
  Conv_HHServiceable: { setOnce: true },
  VC_ACTIVATED_UNSECURED: { setOnce: true },
  VC_ACTIVATED_SECURED: { setOnce: true },
  FD_PAY_ABOVE_50K: {},
  FD_PAY_BELOW_50K: {},
  FAMILY_CONFIRM_DETAILS: {},
  VYNCASH_AMOUNT_ENTERED: {},
  VYNCASH_TENURE_SELECTED: {},
  VYNCASH_BANK_SELECTED: {},
  VYNCASH_APPLICATION_FAILED: {},
};
