import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** Bank account that belongs to this card. Money that is sent to this account pays the bill. */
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
