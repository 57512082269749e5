/*
 * Turns whatever a catch block received into a `QuorvelError`. The functions only return the
 * error, so the caller must throw it. `wrapperFor` fixes the service for one area of the app, and
 * its wrappers leave the error name at `Catch`.
 */
import { type ErrorName, errorNames, QuorvelError, type Service, services } from './QuorvelError';

const textOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

/**
 * Creates the error to throw from a catch block. Returns a `QuorvelError` unchanged, so that callers can still
 * recognise an expired session.
 */
export function catchAndThrow(
  errorOrMessage: unknown,
  funcName = '',
  service: Service = services.Default,
  errorName: ErrorName = errorNames.Catch,
): QuorvelError {
  if (errorOrMessage instanceof QuorvelError) return errorOrMessage;
  // The new error carries no `data`, so `httpStatusOf` finds no status in it. With the default
  // name `Catch`, `isUnanswered` therefore treats it as a request without a response.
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
