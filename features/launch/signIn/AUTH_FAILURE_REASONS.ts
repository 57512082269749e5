/** Why the company refuses somebody it knows, in an answer with status 428. Anything else asks for the SIM again. */
export const AUTH_FAILURE_REASONS = Object.freeze({
  ACCOUNT_EXPIRED: 'ACCOUNT_EXPIRED',
  PASSWORD_EXPIRED: 'PASSWORD_EXPIRED',
});
