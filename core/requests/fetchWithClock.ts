import { fetchWithTimeout } from '../../platform/fetchWithTimeout';
import { setServerTime } from '../helpers/serverTime';
import { isBackend } from './isBackend';

/** `fetchWithTimeout`, to which the backend's own answers also tell what time it is. */
export const fetchWithClock: typeof fetchWithTimeout = async (url, init = {}, ...limit) => {
  const sentAt = Date.now();
  const answer = await fetchWithTimeout(url, init, ...limit);
  // What is only read may have been kept on the way since another day.
  if (isBackend(url) && init.method && init.method !== 'GET')
    setServerTime(answer.headers.get('date'), sentAt);
  return answer;
};
