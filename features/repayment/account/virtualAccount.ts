import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** The bank account that belongs to this card alone. Money that is sent there pays the bill. */
export const virtualAccount = createQuery({
  request: () =>
    new APIService(API_URLS.virtualaccountDetails, {
      validator: (answer) => {
        const text = (name: string) => required(stringAt(`virtualAccount.${name}`, answer), name);
        return {
          accountNumber: text('accountNumber'),
          beneficiaryName: text('beneficiaryName'),
          ifsc: text('ifsc'),
        };
      },
    }).sendRequest(),
});
