import { flag, id } from '../../core/navigation/linkParams';
import { alsoWithoutCard, deepLink, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { AccountProof } from '../../shared/bank-verification/proveAccount';
import type { Ticket } from '../../shared/support/tickets/Ticket';
import type { Rating } from './tickets/ThumbsUpDownButton';

declare module '../../core/navigation/Routes' {
  interface Routes {
    VynBot: undefined;
    QuorvelCharges: undefined;
    QuickActionsScreen: undefined;
    Profile: undefined;
    BillingDetailsProfile: undefined;
    /** `calledFrom` is "vynTrips" if the travel planner opens the page. */
    CustomerSupport: { calledFrom?: string } | undefined;
    CategoryScreen: undefined;
    FaqAnswerScreen: { questionId: string | number; categoryId: string | number } | undefined;
    /** `id` is the help category that is selected when the page opens. */
    NewCategoryScreen: { id: string | number } | undefined;
    FaqSearchResults: undefined;
    /** If `calledFrom` is "NewTrackCard" or "CardDeliveryFaq", the back button opens the page with that name. */
    OpenClosedTicket: { calledFrom?: string } | undefined;
    /**
     * `param` is the customer's rating of the support's last answer. The page reopens the ticket after a negative
     * rating.
     */
    ReplyToTicketConversation: { param?: Rating } | undefined;
    /** `type` is "close" if the ticket is closed and the customer can't reply. */
    TicketDetails: { type: 'close' | 'open' } | undefined;
    DeleteAccountTickets: { ticketsData: readonly Ticket[] } | undefined;
    AppPinExpired: undefined;
    CardClosure: undefined;
    PollsScreen: { uuid?: string } | undefined;
    /** `isSurveyFilled` is true if the customer has already answered the survey. Only the thank-you page opens then. */
    SurveysScreen: { uuid?: string; isSurveyFilled?: boolean } | undefined;
    NpsSurveyScreen: undefined;
    DeleteAccountInfo: undefined;
    DeleteAccountInitiate: undefined;
    /** `bankAccount` is the account that couldn't be verified. */
    FDClosure: { bankAccount: AccountProof } | undefined;
    RefundSuccess: { amount?: number | string } | undefined;
    VerificationScreen: { message: AccountProof } | undefined;
  }
}

export const supportRoutes = {
  ...alsoWithoutCard({
    VynBot: () => import('./chat/VynBot'),
    CustomerSupport: () => import('./help/CustomerSupport'),
    CategoryScreen: () => import('./help/CategoryScreen'),
    FaqAnswerScreen: () => import('./help/FaqAnswerScreen'),
    NewCategoryScreen: noDeepLink(() => import('./help/NewCategoryScreen')),
    FaqSearchResults: noDeepLink(() => import('./help/FaqSearchResults')),
    OpenClosedTicket: () => import('./tickets/OpenClosedTickets'),
    ReplyToTicketConversation: () => import('./tickets/ReplyToTicketConversation'),
    TicketDetails: () => import('./tickets/TicketDetails'),
    AppPinExpired: noDeepLink(() => import('./locked/AppPinExpired')),
    CardClosure: noDeepLink(() => import('./locked/CardClosure')),
    PollsScreen: deepLink(() => import('./surveys/PollsScreen'), { uuid: id }),
    SurveysScreen: deepLink(() => import('./surveys/SurveysScreen'), { uuid: id, isSurveyFilled: flag }),
    NpsSurveyScreen: () => import('./nps/NpsSurveyScreen'),
  } satisfies FeatureRoutes),
  QuorvelCharges: () => import('./charges/QuorvelCharges'),
  QuickActionsScreen: () => import('./actions/QuickActionsScreen'),
  Profile: () => import('./profile/DashboardProfileScreen'),
  BillingDetailsProfile: () => import('./billDay/BillingDetailsProfile'),
  DeleteAccountTickets: noDeepLink(() => import('./tickets/DeleteAccountTickets')),
  DeleteAccountInfo: () => import('./closure/DeleteAccountInfo'),
  DeleteAccountInitiate: noDeepLink(() => import('./closure/DeleteAccountInitiate')),
  FDClosure: noDeepLink(() => import('./closure/FDClosure')),
  RefundSuccess: noDeepLink(() => import('./closure/RefundSuccess')),
  VerificationScreen: noDeepLink(() => import('./closure/VerificationScreen')),
} satisfies FeatureRoutes;
