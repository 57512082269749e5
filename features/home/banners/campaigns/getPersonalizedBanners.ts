/*
 * Fetches the campaigns and keeps those for the given screen. Failed requests are reported and end
 * in an empty list, so the caller can use the result without a catch of its own.
 */
import { EventLogger } from '../../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../../core/requests/apiFetchInstance';
import { showSessionExpired } from '../../../../core/session/sessionExpiry';
import { type PersonalizedBanner, readBanners } from './PersonalizedBanner';

const report = (reason: unknown) =>
  sendErrorToFirebase(`Error in getPersonalizedBanners in BannerComponent ${reason}`);

/** The campaigns that the backend aims at this screen. Without an answer there are none. */
export async function getPersonalizedBanners(screenName: string): Promise<PersonalizedBanner[]> {
  try {
    const response = await apiFetchInstance(`${API_URLS.festCampaign}?type=B`, 'GET');
    if (response.status === 200) {
      // The await inside the try matters: a body that isn't JSON then lands in the catch below.
      // Screen names must match exactly.
      return readBanners(await response.json()).filter((banner) => banner.screenName === screenName);
    }
    // An expired session is shown to the customer and not reported as an error; the list is empty
    // here too.
    if (response.status === 401) showSessionExpired();
    else report(response.status);
  } catch (error) {
    EventLogger.errorEvent({ pageName: 'Banner', methodName: 'getPersonalizedBanners', error });
    report(error);
  }
  return [];
}
