/*
 * Starts the payment SDK for UPI, handing `initiateSdk` a callback that unlocks UPI or locks it
 * with `ACCESS_LOCKED`.
 */
import { initiateSdk } from '../../paymentSdk/initiateSdk';
import { startSdk } from '../../paymentSdk/startSdk';
import { useUpiLock } from '../useUpiLock';

function noteAccess(isLetIn: boolean): void {
  const { lock, unlock } = useUpiLock.getState();
  if (isLetIn) unlock();
  else lock('ACCESS_LOCKED');
}

export const initUpiSdk = (): Promise<void> =>
  startSdk({ purpose: 'UPI', request: () => initiateSdk(noteAccess) });
