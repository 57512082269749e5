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

/** The areas of the app that errors are tagged with. */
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

/** The error of the whole app: its name tells a screen what to do, its data is what the failing side answered. */
export class QuorvelError extends Error {
  constructor(
    message: string,
    readonly service: Service = services.Default,
    name: string = errorNames.Misc,
    /** For a request that failed: the response. For the UPI SDK: its answer. */
    public data?: unknown,
  ) {
    super(message);
    this.name = name;
  }
}
