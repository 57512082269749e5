import { wrapperFor } from '../errors/catchAndThrow';
import { errorNames, QuorvelError, services } from '../errors/QuorvelError';

// Versions of `catchAndThrow` that also store the area of the app in the error.

export const catchAndThrowReferral = wrapperFor(services.Referral);
export const catchAndThrowStore = wrapperFor(services.VynStore);
export const catchAndThrowStoreEmi = wrapperFor(services.VynStoreEMI);
export const catchAndThrowSearch = wrapperFor(services.VynStoreSearch);
export const catchAndThrowAccountAggregator = wrapperFor(services.AccountAggregator);
export const catchAndThrowBBPSError = wrapperFor(services.Bill);

interface PaymentFailure {
  errorCode?: string;
  errorMessage?: string;
}

/** Creates an error for a failed payment. The error code becomes the error's `name`, which the checkout page reads. */
export const createInAppError = (failure: PaymentFailure): QuorvelError =>
  new QuorvelError(
    failure.errorMessage ?? '',
    services.InAppPayment,
    failure.errorCode || errorNames.Misc,
    failure,
  );
