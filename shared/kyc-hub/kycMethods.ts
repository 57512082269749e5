import { useEffect } from 'react';
import { GLOBAL_DATA, useSession } from '../../core/session/GLOBAL_DATA';
import { KycAPI } from './KycAPI';
import type { KycMode } from './kycConfig';

/** Whether the bank offers that way; null while nobody has asked it. */
export function getKycMethodAvailability(mode: KycMode = 'PHYSICAL_KYC'): boolean | null {
  return GLOBAL_DATA.kycModes?.includes(mode) ?? null;
}

/** The same for a page that stays open until it is known. */
export const useIsOffered = (mode: KycMode = 'PHYSICAL_KYC'): boolean =>
  useSession((data) => data.kycModes?.includes(mode) ?? false);

/** A customer who was sent straight to one way hasn't heard of the others. */
export function useKnownMethods(): void {
  useEffect(() => {
    // Without an answer only those that are on the way are offered.
    if (GLOBAL_DATA.kycModes === null) KycAPI.getKycModes().catch(() => {});
  }, []);
}
