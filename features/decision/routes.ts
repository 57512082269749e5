import { type AreaRoutes, forEverybody, stepToCard } from '../../core/navigation/Routes';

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
  ...forEverybody({
    SecuredOfferJourneyToBank: () => import('./secured/SecuredOfferJourneyToBank'),
    Feedback: () => import('./ends/Feedback'),
  } satisfies AreaRoutes),
  ApplicationStatus: stepToCard(() => import('./status/ApplicationStatus')),
  DirectWelcome: stepToCard(() => import('./welcome/DirectWelcome')),
  EmptyScreen: stepToCard(() => import('./ends/EmptyScreen')),
  OfferLoading: stepToCard(() => import('./ends/OfferLoading')),
  OnboardingProcessing: stepToCard(() => import('./ends/OnboardingProcessing')),
  DirectOfferScreen: stepToCard(() => import('./offer/DirectOfferScreen')),
  MultiOffer: stepToCard(() => import('./banks/MultiOffer')),
  QuorvelActivateScreen: stepToCard(() => import('./banks/QuorvelActivateScreen')),
  PersonalizedCardScreenOne: stepToCard(() => import('./offer/PersonalizedCardScreenOne')),
  PostofferWebview: stepToCard(() => import('./secured/PostofferWebview')),
  CardOfferReserved: stepToCard(() => import('./waitlist/CardOfferReserved')),
  DirectCardReserved: stepToCard(() => import('./waitlist/DirectCardReserved')),
  OfferRewind: stepToCard(() => import('./changed/OfferRewind')),
  RevisedOffer: stepToCard(() => import('./changed/RevisedOffer')),
  AddressSelect: stepToCard(() => import('./address/AddressSelect')),
  ReChangeAddressNew: stepToCard(() => import('./address/ReChangeAddressNew')),
  AadharPanNotLinked: stepToCard(() => import('./ends/AadharPanNotLinked')),
  IneligibleUsers: stepToCard(() => import('./ends/ApplicationDeclined')),
  LocationUnserviceable: stepToCard(() => import('./ends/LocationUnserviceable')),
  OfferExpired: stepToCard(() => import('./ends/OfferExpired')),
} satisfies AreaRoutes;
