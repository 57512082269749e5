/**
 * Names the token screens; keys equal values, so `keyof` covers both.
 */
export const tokenScreens = Object.freeze({
  tokenDashboard: 'tokenDashboard',
  tokenDetails: 'tokenDetails',
  tokenPush: 'tokenPush',
  tokenUpdate: 'tokenUpdate',
} as const);
