/** What the company configures for everybody, where the app has no default of its own. */
export const remoteConfig: Record<string, string | number | boolean> = {
  repaymentConfig: JSON.stringify({ autopayMethods: ['UPI'], upiAutoPayLimit: 100000 }),
};
