import type {
  AadharStatus,
  DigilockerStatus,
  kycConfig,
  VkycStatus,
} from '../../../shared/kyc-hub/kycConfig';

/** The ways that have a card. */
export type CardMode = (typeof kycConfig.VALID_CARD_LIST)[number];

/** What the landing page shows. */
export interface Cards {
  isLoading: boolean;
  AADHAAR_EKYC_WEB: AadharStatus;
  DIGILOCKER: DigilockerStatus;
  VIDEO_KYC: VkycStatus;
  /** The card whose page is open. */
  session: CardMode | null;
  /** The call can start, and does so by itself in a moment. */
  isAboutToStart: boolean;
  showAltenateKycModal: boolean;
  askAlternateEmail: boolean;
  /** The call's page could not use the camera, the microphone or the place. */
  lacksPermission: boolean;
}

export const initialKycCards = (): Cards => ({
  isLoading: true,
  AADHAAR_EKYC_WEB: 'INITIATE',
  DIGILOCKER: 'INITIATE',
  VIDEO_KYC: 'INACTIVE_MODE',
  session: null,
  isAboutToStart: false,
  showAltenateKycModal: false,
  askAlternateEmail: false,
  lacksPermission: false,
});
