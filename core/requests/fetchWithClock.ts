import { fetchWithTimeout } from '../../platform/fetchWithTimeout';
import { setCompanyTime } from '../helpers/companyTime';
import { isBackend } from './isBackend';

/** `fetchWithTimeout`, to which the company's own answers also tell what time it is. */
export const fetchWithClock: typeof fetchWithTimeout = async (url, init = {}, ...limit) => {
  const sentAt = Date.now();
  const answer = await fetchWithTimeout(url, init, ...limit);
  // What is only read may have been kept on the way since another day.
  if (isBackend(url) && init.method && init.method !== 'GET')
    setCompanyTime(answer.headers.get('date'), sentAt);
  return answer;
};
