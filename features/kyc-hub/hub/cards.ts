import type {
  AadharStatus,
  DigilockerStatus,
  kycConfig,
  VkycStatus,
} from '../../../shared/kyc-hub/kycConfig';

/** KYC methods that have a card on `KycLandingPage`. */
export type CardMode = (typeof kycConfig.VALID_CARD_LIST)[number];

/** State of `KycLandingPage`. */
export interface Cards {
  isLoading: boolean;
  AADHAAR_EKYC_WEB: AadharStatus;
  DIGILOCKER: DigilockerStatus;
  VIDEO_KYC: VkycStatus;
  /** KYC method whose web page is open. */
  session: CardMode | null;
  /** True if the video call starts automatically after a short delay. */
  isAboutToStart: boolean;
  showAltenateKycModal: boolean;
  askAlternateEmail: boolean;
  /** True if the web page of the video call had no access to the camera, microphone or location. */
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
