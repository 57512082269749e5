import { wrapperFor } from '../errors/catchAndThrow';
import { errorNames, QuorvelError, services } from '../errors/QuorvelError';

// For areas whose requests name their service by themselves.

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

/** The checkout reads the payment's error code from the name. */
export const createInAppError = (failure: PaymentFailure): QuorvelError =>
  new QuorvelError(
    failure.errorMessage ?? '',
    services.InAppPayment,
    failure.errorCode || errorNames.Misc,
    failure,
  );
