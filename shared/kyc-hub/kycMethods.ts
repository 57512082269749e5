import { useEffect } from 'react';
import { keysAsValues } from '../../core/helpers/keysAsValues';
import { GLOBAL_DATA, useSession } from '../../core/session/GLOBAL_DATA';
import { KycAPI } from './KycAPI';

/** The ways that have pages of their own outside the hub. */
export const kycModes = keysAsValues(
  'ADHAAR_XML',
  'PHYSICAL_KYC',
  'AADHAAR_EKYC',
  'VIDEO_KYC',
  'AADHAAR_EKYC_WEB',
);
type Mode = keyof typeof kycModes;

/** Where each of them starts. */
export const kycScreenObj = {
  ADHAAR_XML: 'StartAadharKyc',
  PHYSICAL_KYC: 'StartPkyc',
  AADHAAR_EKYC: 'StartAadharEkyc',
  VIDEO_KYC: 'StartVideoKyc',
  AADHAAR_EKYC_WEB: 'StartAadharWebEkyc',
} as const satisfies Record<Mode, string>;

export const kycButtonText: Record<Mode, string> = {
  PHYSICAL_KYC: 'Schedule PKYC',
  VIDEO_KYC: 'Start Vkyc',
  ADHAAR_XML: 'Start Adhaar EKyc',
  AADHAAR_EKYC: 'Start Adhaar Ekyc',
  AADHAAR_EKYC_WEB: 'Start Adhaar Ekyc',
};

/** Whether the bank offers that way; null while nobody has asked it. */
export function getKycMethodAvailability(mode: Mode = 'PHYSICAL_KYC'): boolean | null {
  return GLOBAL_DATA.kycModes?.includes(mode) ?? null;
}

/** The same for a page that stays open until it is known. */
export const useIsOffered = (mode: Mode = 'PHYSICAL_KYC'): boolean =>
  useSession((data) => data.kycModes?.includes(mode) ?? false);

/** Whoever was sent straight to one way hasn't heard of the others. */
export function useKnownMethods(): void {
  useEffect(() => {
    // Without an answer only those that are on the way are offered.
    if (GLOBAL_DATA.kycModes === null) KycAPI.getKycModes().catch(() => {});
  }, []);
}
