import { settings } from '../settings';
import { type EndpointKey, endpoints } from './endpoints';

const addresses = Object.entries(endpoints).map(([key, path]) => [key, settings.baseUrl + path]);

/** URLs of all requests to the backend. `url` is the backend's base URL. */
export const API_URLS = Object.freeze({
  url: settings.baseUrl,
  vynScoreLinkMNAppLock: settings.scoreAppUrl,
  // This cast is safe, because the keys are those of `endpoints`.
  ...(Object.fromEntries(addresses) as Record<EndpointKey, string>),
});
