import { flag, id } from '../../core/navigation/linkParams';
import { type AreaRoutes, byLink, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    VynBot: undefined;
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
    AppPinExpired: undefined;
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
  VynBot: () => import('./chat/VynBot'),
  QuorvelCharges: notBuiltYet,
  QuickActionsScreen: notBuiltYet,
  Profile: notBuiltYet,
  BillingDetailsProfile: notBuiltYet,
  CustomerSupport: notBuiltYet,
  CategoryScreen: notBuiltYet,
  FaqAnswerScreen: notBuiltYet,
  NewCategoryScreen: noLink(notBuiltYet),
  FaqSearchResults: noLink(notBuiltYet),
  OpenClosedTicket: notBuiltYet,
  ReplyToTicketConversation: notBuiltYet,
  TicketDetails: notBuiltYet,
  DeleteAccountTickets: noLink(notBuiltYet),
  AppPinExpired: noLink(() => import('./locked/AppPinExpired')),
  CardClosure: noLink(notBuiltYet),
  PollsScreen: byLink(notBuiltYet, { uuid: id }),
  SurveysScreen: byLink(notBuiltYet, { uuid: id, isSurveyFilled: flag }),
  NpsSurveyScreen: notBuiltYet,
  DeleteAccountInfo: notBuiltYet,
  DeleteAccountInitiate: noLink(notBuiltYet),
  FDClosure: noLink(notBuiltYet),
  RefundSuccess: noLink(notBuiltYet),
  VerificationScreen: noLink(notBuiltYet),
} satisfies AreaRoutes;
