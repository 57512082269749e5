import { type ErrorName, errorNames, QuorvelError, type Service, services } from './QuorvelError';

const textOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

/**
 * Makes the error to throw out of a catch block. The app's own errors pass unchanged, so that an expired
 * session stays one through any number of layers.
 */
export function catchAndThrow(
  errorOrMessage: unknown,
  funcName = '',
  service: Service = services.Default,
  errorName: ErrorName = errorNames.Catch,
): QuorvelError {
  if (errorOrMessage instanceof QuorvelError) return errorOrMessage;
  return new QuorvelError(`Error in ${funcName} | ${textOf(errorOrMessage)}`, service, errorName);
}

export const wrapperFor = (service: Service) => (error: unknown, funcName?: string) =>
  catchAndThrow(error, funcName, service);

export const catchAndThrowQuorvelUPI = wrapperFor(services.QuorvelUPI);
export const catchAndThrowVynAuth = wrapperFor(services.VynAuth);
export const catchAndThrowKyc = wrapperFor(services.kyc);
export const catchAndThrowCardDetails = wrapperFor(services.CardDetails);
export const catchAndThrowSubscription = wrapperFor(services.Subscriptions);
export const catchAndThrowTickingDeals = wrapperFor(services.TickingDeal);
export const catchAndThrowInAppPayment = wrapperFor(services.InAppPayment);
export const catchAndThrowDeclinedInternational = wrapperFor(services.DeclinedInternational);
