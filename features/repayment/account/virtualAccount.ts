import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** Virtual bank account of the customer's card. Money that is transferred to this account pays the card's bill. */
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
