/*
 * Passes analytics events on to `postHogCapture` and lists event names for callers.
 * `amplitudeLogEvent` accepts any string, so the compiler doesn't catch a name that isn't in
 * `amplitudeEvents`.
 */
import { postHogCapture } from './postHogCapture';

/**
 * The values are the event names, and they can differ from their keys: `REPAYMENT` stands for
 * "Repayment_Flow". Changing a value renames the event for callers that use its key.
 */
export const amplitudeEvents = {
  SCREEN_VIEWED: 'screen_viewed',
  ACTION_TAKEN: 'action_taken',
  WhatsAppConsent: 'WhatsApp_Consent_Action',
  FAMILY_PAGE_VIEW: 'Family_Page_View',
  FAMILY_ENTRY_ACTION: 'Family_Entry_Action',
  FAMILY_JOURNEY: 'Family_Journey',
  UPDATE_PAGE_VIEW: 'Update_Page_View',
  UPDATE_ACTION_TAKEN: 'Update_Action_Taken',
  REWARD_REDEEMED: 'Reward_Redeemed',
  EMI_CONVERSION: 'EMI_Conversion',
  QUORVEL_BILL_PAYMENT: 'Quorvel_Bill_Payment',
  COPY_CARD: 'Copy_Card',
  TXN_SUCCESS: 'Txn_Success',
  USER_REFERRED: 'User_Referred',
  RENT_JOURNEY: 'Rent_Journey',
  RENT_ENTRY_ACTION: 'Rent_Entry_Action',
  CAMPAIGN_JOURNEY: 'Campaign_Journey',
  VYNCASH_APPLICATION_FLOW: 'VynCash_Application_Flow',
  CREDIT_LIMIT_INCREASE_FLOW: 'Credit_Limit_Increase_Flow',
  VYNTRIPS_JOURNEY: 'VynTrips_Journey',
  STORE_LOCATOR: 'Store_Locator',
  EMI_FLOW: 'Emi_Flow',
  BALANCE_EMI_FLOW: 'Balance_Emi_Flow',
  TRANSACTION_EMI_FLOW: 'Transaction_Emi_Flow',
  BUDGET_FLOW: 'Budget_Flow',
  STATUS: 'Status',
  OFFERS_AROUND_YOU: 'Offers_Around_You',
  REPAYMENT: 'Repayment_Flow',
  BOTTOM_TAB_PRESSED: 'BottomTabPressed',
  DASHBOARD_EXPLORE_ENTRY: 'DashboardExploreAction',
} as const;

/**
 * Passes `eventProperties` on unchanged, or an empty object if there are none.
 */
export function amplitudeLogEvent(eventName: string, eventProperties: Record<string, unknown> = {}): void {
  postHogCapture.logEvent({ eventName, eventProperties });
}
