import { alsoWithoutCard, type FeatureRoutes, onboardingStep } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ApplicationStatus: undefined;
    /** `otpPhoneNumber` is the mobile number that was just verified by SIM binding. */
    DirectWelcome: { otpPhoneNumber: string } | undefined;
    EmptyScreen: { reason?: string } | undefined;
    OfferLoading: undefined;
    OnboardingProcessing: { reason?: string } | undefined;
    DirectOfferScreen:
      | {
          /** Offer as returned by the backend. */
          data?: Record<string, unknown>;
          allowChangeAddressValue?: unknown;
          isMigration?: boolean;
        }
      | undefined;
    /** `offers` are the offers of the banks, as returned by the backend. */
    MultiOffer: { offers: Record<string, unknown>[] } | undefined;
    /** `offers` is a single offer, not a list. */
    QuorvelActivateScreen: { offers: Record<string, unknown> } | undefined;
    PersonalizedCardScreenOne: undefined;
    /** `token` logs the applicant in on the bank's website. */
    PostofferWebview: { token: string } | undefined;
    /** `fdInterestRate` is a percentage. `multiplier` is the credit limit divided by the deposit. */
    SecuredOfferJourneyToBank: { fdInterestRate?: number; multiplier?: number } | undefined;
    /** `data` is the offer for the card that the customer can reserve. */
    CardOfferReserved: { data?: Record<string, unknown> } | undefined;
    /** `data` is the reserved offer, with its `preBookingId`. */
    DirectCardReserved: { data?: Record<string, unknown> } | undefined;
    OfferRewind:
      | {
          /**
           * Reason why the first bank can't accept the applicant, such as "AADHAAR_NOT_LINKED". The backend uses the
           * reason to find an offer of another bank.
           */
          offerType?: string;
          /** Page that opens if no other bank offers the applicant a card. */
          navObj?: ['EmptyScreen', { reason: string }] | ['KycFailed'];
        }
      | undefined;
    RevisedOffer: { revisedCreditLimit?: number; goToOfferScreen?: () => void } | undefined;
    AddressSelect: undefined;
    ReChangeAddressNew: undefined;
    AadharPanNotLinked: { calledFrom?: string } | undefined;
    Feedback: undefined;
    /** `reason` is "panExists" if the PAN is registered with another mobile number. */
    IneligibleUsers: { reason?: string } | undefined;
    LocationUnserviceable: undefined;
    OfferExpired: undefined;
  }
}

/**
 * Pages that show the bank's decision. Deep links can't open an `onboardingStep`, because the bank's decision determines
 * which page an applicant sees.
 */
export const decisionRoutes = {
  ...alsoWithoutCard({
    SecuredOfferJourneyToBank: () => import('./secured/SecuredOfferJourneyToBank'),
    Feedback: () => import('./ends/Feedback'),
  } satisfies FeatureRoutes),
  ApplicationStatus: onboardingStep(() => import('./status/ApplicationStatus')),
  DirectWelcome: onboardingStep(() => import('./welcome/DirectWelcome')),
  EmptyScreen: onboardingStep(() => import('./ends/EmptyScreen')),
  OfferLoading: onboardingStep(() => import('./ends/OfferLoading')),
  OnboardingProcessing: onboardingStep(() => import('./ends/OnboardingProcessing')),
  DirectOfferScreen: onboardingStep(() => import('./offer/DirectOfferScreen')),
  MultiOffer: onboardingStep(() => import('./banks/MultiOffer')),
  QuorvelActivateScreen: onboardingStep(() => import('./banks/QuorvelActivateScreen')),
  PersonalizedCardScreenOne: onboardingStep(() => import('./offer/PersonalizedCardScreenOne')),
  PostofferWebview: onboardingStep(() => import('./secured/PostofferWebview')),
  CardOfferReserved: onboardingStep(() => import('./waitlist/CardOfferReserved')),
  DirectCardReserved: onboardingStep(() => import('./waitlist/DirectCardReserved')),
  OfferRewind: onboardingStep(() => import('./changed/OfferRewind')),
  RevisedOffer: onboardingStep(() => import('./changed/RevisedOffer')),
  AddressSelect: onboardingStep(() => import('./address/AddressSelect')),
  ReChangeAddressNew: onboardingStep(() => import('./address/ReChangeAddressNew')),
  AadharPanNotLinked: onboardingStep(() => import('./ends/AadharPanNotLinked')),
  IneligibleUsers: onboardingStep(() => import('./ends/ApplicationDeclined')),
  LocationUnserviceable: onboardingStep(() => import('./ends/LocationUnserviceable')),
  OfferExpired: onboardingStep(() => import('./ends/OfferExpired')),
} satisfies FeatureRoutes;
