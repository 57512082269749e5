import { number } from '../../core/navigation/linkParams';
import { type AreaRoutes, byLink, noLink } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `isStatus`: the offer that comes of it was reached from the account's state. */
    ApplicationStatus: { isStatus?: boolean; offerSlected?: string | null } | undefined;
    /** The number whose SIM has just been bound. */
    DirectWelcome: { otpPhoneNumber: string } | undefined;
    /** `offerSlected`: the bank whose offer can't be had. */
    EmptyScreen: { reason?: string; offerSlected?: string | null } | undefined;
    OfferLoading: undefined;
    OnboardingProcessing: { reason?: string } | undefined;
    DirectOfferScreen:
      | {
          /** The offer as the backend answered it. */
          data?: Record<string, unknown>;
          isStatus?: boolean;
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
    DirectCardReserved: { data?: Record<string, unknown>; showConfetti: boolean } | undefined;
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
    AadharPanNotLinked: { camefrom?: string } | undefined;
    Feedback: undefined;
    /** "panExists": somebody with another number has this PAN. */
    IneligibleUsers: { reason?: string } | undefined;
    LocationUnserviceable: undefined;
    OfferExpired: undefined;
  }
}

/** What the bank has decided is told by nobody else: a link can't. */
export const decisionRoutes = {
  ApplicationStatus: noLink(() => import('./status/ApplicationStatus')),
  DirectWelcome: noLink(() => import('./welcome/DirectWelcome')),
  EmptyScreen: noLink(() => import('./ends/EmptyScreen')),
  OfferLoading: noLink(() => import('./ends/OfferLoading')),
  OnboardingProcessing: noLink(() => import('./ends/OnboardingProcessing')),
  DirectOfferScreen: noLink(() => import('./offer/DirectOfferScreen')),
  MultiOffer: noLink(() => import('./banks/MultiOffer')),
  QuorvelActivateScreen: noLink(() => import('./banks/QuorvelActivateScreen')),
  PersonalizedCardScreenOne: noLink(() => import('./offer/PersonalizedCardScreenOne')),
  PostofferWebview: noLink(() => import('./secured/PostofferWebview')),
  SecuredOfferJourneyToBank: byLink(() => import('./secured/SecuredOfferJourneyToBank'), {
    fdInterestRate: number,
    multiplier: number,
  }),
  CardOfferReserved: noLink(() => import('./waitlist/CardOfferReserved')),
  DirectCardReserved: noLink(() => import('./waitlist/DirectCardReserved')),
  OfferRewind: noLink(() => import('./changed/OfferRewind')),
  RevisedOffer: noLink(() => import('./changed/RevisedOffer')),
  AddressSelect: noLink(() => import('./address/AddressSelect')),
  ReChangeAddressNew: noLink(() => import('./address/ReChangeAddressNew')),
  AadharPanNotLinked: noLink(() => import('./ends/AadharPanNotLinked')),
  Feedback: () => import('./ends/Feedback'),
  IneligibleUsers: noLink(() => import('./ends/ApplicationDeclined')),
  LocationUnserviceable: noLink(() => import('./ends/LocationUnserviceable')),
  OfferExpired: noLink(() => import('./ends/OfferExpired')),
} satisfies AreaRoutes;
