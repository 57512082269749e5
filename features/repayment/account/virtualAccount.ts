import { needed } from '../../../core/errors/basicValidators';
import { textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

/** The bank account that belongs to this card alone. Money that is sent there pays the bill. */
export const virtualAccount = createReading({
  request: () =>
    new APIService(API_URLS.virtualaccountDetails, {
      validator: (answer) => {
        const text = (name: string) => needed(textAt(`virtualAccount.${name}`, answer), name);
        return {
          accountNumber: text('accountNumber'),
          beneficiaryName: text('beneficiaryName'),
          ifsc: text('ifsc'),
        };
      },
    }).sendRequest(),
});
