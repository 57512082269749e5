import { required } from '../../core/errors/basicValidators';
import { numberAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

/** Fetches the token that identifies the customer in the chat and at the help desk. */
export const readChatToken = () =>
  new APIService(API_URLS.chatJwt, {
    validator: (answer) => ({
      jwtToken: required(stringAt('jwtToken', answer), 'jwtToken'),
      expireIn: numberAt('expireIn', answer),
    }),
  }).sendRequest();
