import { required } from '../../core/errors/basicValidators';
import { numberAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

/** By which the vendor of the chat, and the help desk behind it, know the customer. */
export const readChatToken = () =>
  new APIService(API_URLS.chatJwt, {
    validator: (answer) => ({
      jwtToken: required(stringAt('jwtToken', answer), 'jwtToken'),
      expireIn: numberAt('expireIn', answer),
    }),
  }).sendRequest();
