import { settings } from '../settings';
import { type EndpointKey, endpoints } from './endpoints';

const addresses = Object.entries(endpoints).map(([key, path]) => [key, settings.baseUrl + path]);

/** The backend's address (`url`) and that of each of its requests. */
export const API_URLS = Object.freeze({
  url: settings.baseUrl,
  vynScoreLinkMNAppLock: settings.scoreAppUrl,
  // `fromEntries` forgets the keys.
  ...(Object.fromEntries(addresses) as Record<EndpointKey, string>),
});
