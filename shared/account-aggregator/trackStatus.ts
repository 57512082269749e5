/*
 * Asks the backend how far the customer has come in sharing accounts, and narrows the status in
 * the answer to one of the names in `btnTypes`.
 */
import { required } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { type BtnType, btnTypes } from './btnTypes';

/**
 * Checks own keys only, so an inherited name such as "toString" doesn't count as a status.
 */
const isBtnType = (name: string): name is BtnType => Object.hasOwn(btnTypes, name);

/** Query for the customer's progress in sharing bank accounts with the app. */
export const trackStatus = createQuery<BtnType>({
  request: () =>
    new APIService(API_URLS.fiStatus, {
      service: services.AccountAggregator,
      validator(answer) {
        const status = required(stringAt('status', answer), 'status');
        // "PENDING" passes unchanged, while a name outside `btnTypes` becomes undefined and is
        // treated like a missing value.
        return required(isBtnType(status) ? status : undefined, 'known status');
      },
    }).sendRequest(),
});
