import { startSdk } from './startSdk';

/** Resolves once the payment SDK runs for UPI. */
export const initUpiSdk = (): Promise<void> => startSdk();
