import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    VynBot: OpenParams;
    QuorvelCharges: OpenParams;
    QuickActionsScreen: OpenParams;
    Profile: OpenParams;
    BillingDetailsProfile: OpenParams;
    CustomerSupport: OpenParams;
    CategoryScreen: OpenParams;
    FaqAnswerScreen: OpenParams;
    NewCategoryScreen: OpenParams;
    FaqSearchResults: OpenParams;
    OpenClosedTicket: OpenParams;
    ReplyToTicketConversation: OpenParams;
    TicketDetails: OpenParams;
    DeleteAccountTickets: OpenParams;
    AppPinExpired: OpenParams;
    CardClosure: OpenParams;
    PollsScreen: OpenParams;
    SurveysScreen: OpenParams;
    NpsSurveyScreen: OpenParams;
    DeleteAccountInfo: OpenParams;
    DeleteAccountInitiate: OpenParams;
    FDClosure: OpenParams;
    RefundSuccess: OpenParams;
    VerificationScreen: OpenParams;
  }
}

export const supportRoutes = {
  VynBot: notBuiltYet,
  QuorvelCharges: notBuiltYet,
  QuickActionsScreen: notBuiltYet,
  Profile: notBuiltYet,
  BillingDetailsProfile: notBuiltYet,
  CustomerSupport: notBuiltYet,
  CategoryScreen: notBuiltYet,
  FaqAnswerScreen: notBuiltYet,
  NewCategoryScreen: notBuiltYet,
  FaqSearchResults: notBuiltYet,
  OpenClosedTicket: notBuiltYet,
  ReplyToTicketConversation: notBuiltYet,
  TicketDetails: notBuiltYet,
  DeleteAccountTickets: notBuiltYet,
  AppPinExpired: notBuiltYet,
  CardClosure: notBuiltYet,
  PollsScreen: notBuiltYet,
  SurveysScreen: notBuiltYet,
  NpsSurveyScreen: notBuiltYet,
  DeleteAccountInfo: notBuiltYet,
  DeleteAccountInitiate: notBuiltYet,
  FDClosure: notBuiltYet,
  RefundSuccess: notBuiltYet,
  VerificationScreen: notBuiltYet,
} satisfies AreaRoutes;
