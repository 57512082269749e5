import { recordValidator } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { stringAt } from '../../../core/helpers/lookups';
import { type AnswerInfo, APIService } from '../../../core/requests/APIService';

/** Error for applicants whose KYC can only continue with the help of customer support. */
export class KycStuck extends Error {}

/**
 * Returns the error for an unexpected response. The error page shows the backend's message, so that the customer can
 * tell it to support.
 */
export const failureOf = (status: number, answer: unknown) =>
  createQuorvelError(`Unexpected answer ${status}`, services.Default, errorNames.ValidatorFailed, {
    status,
    message: stringAt('message', answer),
  });

/** Returns the parameters of the error page for an error that `failureOf` has created. */
export function errorPageFor(error: unknown): { errorCode: string } | undefined {
  const errorCode = stringAt('data.message', error);
  return errorCode ? { errorCode } : undefined;
}

/** Request options for a response that must be an object. The caller must validate its fields. */
export const asRecord = {
  validator: recordValidator,
  handleErrorResp(answer: unknown, { status }: AnswerInfo): never {
    throw failureOf(status, answer);
  },
};

export const readRecord = (url: string) => new APIService(url, asRecord).sendRequest();
