import { useEffect } from 'react';
import { GLOBAL_DATA, useSession } from '../../core/session/GLOBAL_DATA';
import { KycAPI } from './KycAPI';
import type { KycMode } from './kycConfig';

/** Returns true if the bank offers the KYC method. Null if the methods aren't loaded. */
export function getKycMethodAvailability(mode: KycMode = 'PHYSICAL_KYC'): boolean | null {
  return GLOBAL_DATA.kycModes?.includes(mode) ?? null;
}

/** Like `getKycMethodAvailability`, but as a hook that rerenders the component when the methods are loaded. */
export const useIsOffered = (mode: KycMode = 'PHYSICAL_KYC'): boolean =>
  useSession((data) => data.kycModes?.includes(mode) ?? false);

/**
 * Loads the available KYC methods if they aren't loaded yet, for example because the backend has sent the applicant
 * directly to one method.
 */
export function useKnownMethods(): void {
  useEffect(() => {
    // If the request fails, the applicant can only use the KYC method that is already open.
    if (GLOBAL_DATA.kycModes === null) KycAPI.getKycModes().catch(() => {});
  }, []);
}
