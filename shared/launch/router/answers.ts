import { recordValidator } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { stringAt } from '../../../core/helpers/lookups';
import { type AnswerInfo, APIService } from '../../../core/requests/APIService';

/** A KYC that only the support can take further. */
export class KycStuck extends Error {}

/** The error to throw for a status that no screen belongs to. The error page offers to report the backend's message. */
export const failureOf = (status: number, answer: unknown) =>
  createQuorvelError(`Unexpected answer ${status}`, services.Default, errorNames.ValidatorFailed, {
    status,
    message: stringAt('message', answer),
  });

/** What the error page is opened with after such a failure. */
export function errorPageFor(error: unknown): { errorCode: string } | undefined {
  const errorCode = stringAt('data.message', error);
  return errorCode ? { errorCode } : undefined;
}

/** For a record that the router goes on with; its fields are still to be looked at. */
export const asRecord = {
  validator: recordValidator,
  handleErrorResp(answer: unknown, { status }: AnswerInfo): never {
    throw failureOf(status, answer);
  },
};

export const readRecord = (url: string) => new APIService(url, asRecord).sendRequest();
