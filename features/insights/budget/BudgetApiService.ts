import { errorNames, QuorvelError, services } from '../../../core/errors/QuorvelError';
import { stringAt } from '../../../core/helpers/lookups';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';

/**
 * Sends a request to the backend's budget service. If the service refuses the request, the error's name is the
 * service's error code, such as "OP003".
 */
export class BudgetApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, {
      ...options,
      service: services.BudgetPlanner,
      handleErrorResp(answer, { status, response, instance }) {
        const name = stringAt('error.code', answer) ?? errorNames.ValidatorFailed;
        throw new QuorvelError(
          `Invalid Resp ${status} in ${instance.endPoint}`,
          services.BudgetPlanner,
          name,
          response,
        );
      },
    });
  }
}
