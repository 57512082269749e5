import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    ApplicationStatus: OpenParams;
    /** The number whose SIM has just been bound. */
    DirectWelcome: { otpPhoneNumber: string } | undefined;
    EmptyScreen: OpenParams;
    OfferLoading: OpenParams;
    OnboardingProcessing: OpenParams;
    DirectOfferScreen: OpenParams;
    MultiOffer: OpenParams;
    QuorvelActivateScreen: OpenParams;
    PersonalizedCardScreenOne: OpenParams;
    PostofferWebview: OpenParams;
    SecuredOfferJourneyToBank: OpenParams;
    CardOfferReserved: OpenParams;
    DirectCardReserved: OpenParams;
    OfferRewind: OpenParams;
    RevisedOffer: OpenParams;
    AddressSelect: OpenParams;
    ReChangeAddressNew: OpenParams;
    AadharPanNotLinked: OpenParams;
    Feedback: OpenParams;
    IneligibleUsers: OpenParams;
    LocationUnserviceable: OpenParams;
    OfferExpired: OpenParams;
  }
}

export const decisionRoutes = {
  ApplicationStatus: notBuiltYet,
  DirectWelcome: noLink(() => import('./welcome/DirectWelcome')),
  EmptyScreen: notBuiltYet,
  OfferLoading: notBuiltYet,
  OnboardingProcessing: notBuiltYet,
  DirectOfferScreen: noLink(notBuiltYet),
  MultiOffer: noLink(notBuiltYet),
  QuorvelActivateScreen: noLink(notBuiltYet),
  PersonalizedCardScreenOne: notBuiltYet,
  PostofferWebview: noLink(notBuiltYet),
  SecuredOfferJourneyToBank: notBuiltYet,
  CardOfferReserved: noLink(notBuiltYet),
  DirectCardReserved: noLink(notBuiltYet),
  OfferRewind: noLink(notBuiltYet),
  RevisedOffer: noLink(notBuiltYet),
  AddressSelect: noLink(notBuiltYet),
  ReChangeAddressNew: noLink(notBuiltYet),
  AadharPanNotLinked: notBuiltYet,
  Feedback: notBuiltYet,
  IneligibleUsers: notBuiltYet,
  LocationUnserviceable: notBuiltYet,
  OfferExpired: notBuiltYet,
} satisfies AreaRoutes;
