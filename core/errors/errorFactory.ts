/*
 * Creates `QuorvelError` objects without throwing them. `creatorFor` binds a service, so its
 * creators take the error name as their second argument, where `createQuorvelError` takes the
 * service.
 */
import { type ErrorName, QuorvelError, type Service, services } from './QuorvelError';

/**
 * Omitted arguments are passed on as undefined, so the defaults of the constructor apply: service
 * `Default` and name `Misc`.
 */
export const createQuorvelError = (
  message: string,
  service?: Service,
  errorName?: ErrorName,
  data?: unknown,
): QuorvelError => new QuorvelError(message, service, errorName, data);

const creatorFor =
  (service: Service) =>
  (message: string, errorName?: ErrorName, data?: unknown): QuorvelError =>
    new QuorvelError(message, service, errorName, data);

export const createQuorvelUPIError = creatorFor(services.QuorvelUPI);
export const createQuorvelAuthError = creatorFor(services.VynAuth);
export const createKycError = creatorFor(services.kyc);
export const createAccountAggregatorError = creatorFor(services.AccountAggregator);
export const createTrackBalanceError = creatorFor(services.AccountAggregator);
export const createBBPSError = creatorFor(services.Bill);
export const createMerchantSubscriptionError = creatorFor(services.subscribe);
export const createSwipeToPayError = creatorFor(services.InAppPayment);
