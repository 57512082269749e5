import { fetchWithTimeout } from '../../platform/fetchWithTimeout';
import { setServerTime } from '../helpers/serverTime';
import { isBackend } from './isBackend';

/** Like `fetchWithTimeout`, and also reads the current time from the responses of the backend. */
export const fetchWithClock: typeof fetchWithTimeout = async (url, init = {}, ...limit) => {
  const sentAt = Date.now();
  const answer = await fetchWithTimeout(url, init, ...limit);
  // Ignores GET responses, because a cached response contains an old date.
  if (isBackend(url) && init.method && init.method !== 'GET')
    setServerTime(answer.headers.get('date'), sentAt);
  return answer;
};
