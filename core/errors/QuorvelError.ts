import { keysAsValues } from '../helpers/keysAsValues';

export const errorNames = keysAsValues(
  'SessionExpired',
  'APIFailed',
  'ValidatorFailed',
  'FormatterFailed',
  'MissingValues',
  'MissingArguments',
  'LogicFailed',
  'UnknownValue',
  'Catch',
  'Misc',
  'WebSocketError',
  'VelocityDeclined',
  'S2P_DETAILS_FAILED',
);
export type ErrorName = keyof typeof errorNames;

/** Areas of the app. Each error contains the area in which it occurred. */
export const services = keysAsValues(
  'Default',
  'AccountAggregator',
  'AroundYouService',
  'Bill',
  'BudgetPlanner',
  'CardDetails',
  'CardOffer',
  'CardOfferApiService',
  'ConfigManager',
  'DashboardProfile',
  'DeclinedInternational',
  'ExploreDashboard',
  'FdService',
  'InAppPayment',
  'MobileRecharge',
  'VynAuth',
  'QuorvelUPI',
  'VynEngage',
  'VynStore',
  'VynStoreEMI',
  'VynStoreSearch',
  'VynTrips',
  'PollsAndSurveys',
  'Referral',
  'Rekyc',
  'ReversePenny',
  'RupayActivation',
  'Service',
  'Subscriptions',
  'TickingDeal',
  'Tokenization',
  'kyc',
  'store',
  'subscribe',
);
export type Service = keyof typeof services;

/** Error class of the whole app. The error's `name` tells a screen how to handle the error. */
export class QuorvelError extends Error {
  constructor(
    message: string,
    readonly service: Service = services.Default,
    name: string = errorNames.Misc,
    /** Response of a failed request, or the result that the UPI SDK returned. */
    public data?: unknown,
  ) {
    super(message);
    this.name = name;
  }
}
