import { alsoWithoutCard, type FeatureRoutes, onboardingStep } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ApplicationStatus: undefined;
    /** The number whose SIM has just been bound. */
    DirectWelcome: { otpPhoneNumber: string } | undefined;
    EmptyScreen: { reason?: string } | undefined;
    OfferLoading: undefined;
    OnboardingProcessing: { reason?: string } | undefined;
    DirectOfferScreen:
      | {
          /** The offer as the backend answered it. */
          data?: Record<string, unknown>;
          allowChangeAddressValue?: unknown;
          isMigration?: boolean;
        }
      | undefined;
    /** As the banks made them. */
    MultiOffer: { offers: Record<string, unknown>[] } | undefined;
    /** One offer, not a list. */
    QuorvelActivateScreen: { offers: Record<string, unknown> } | undefined;
    PersonalizedCardScreenOne: undefined;
    /** Signs the applicant in at the bank. */
    PostofferWebview: { token: string } | undefined;
    /** Percent, and the limit as a share of the deposit. */
    SecuredOfferJourneyToBank: { fdInterestRate?: number; multiplier?: number } | undefined;
    /** The offer that the applicant has to wait for. */
    CardOfferReserved: { data?: Record<string, unknown> } | undefined;
    /** The same once it is reserved, with `preBookingId`. */
    DirectCardReserved: { data?: Record<string, unknown> } | undefined;
    OfferRewind:
      | {
          /** Why the bank lets the applicant go. */
          offerType?: string;
          /** Where it goes on without another bank. */
          navObj?: ['EmptyScreen', { reason: string }] | ['KycFailed'];
        }
      | undefined;
    RevisedOffer: { revisedCreditLimit?: number; goToOfferScreen?: () => void } | undefined;
    AddressSelect: undefined;
    ReChangeAddressNew: undefined;
    AadharPanNotLinked: { calledFrom?: string } | undefined;
    Feedback: undefined;
    /** "panExists": somebody with another number has this PAN. */
    IneligibleUsers: { reason?: string } | undefined;
    LocationUnserviceable: undefined;
    OfferExpired: undefined;
  }
}

/** What the bank has decided is told by nobody else: a link can't. */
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
