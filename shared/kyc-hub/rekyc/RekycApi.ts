import { checkForKey } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

interface RekycRecord {
  kycStatus: string;
  kycDue: boolean;
  kycDueInDays?: number;
}

/** Requests for the re-KYC, which card holders must repeat every few years. */
export const RekycApi = {
  /** Returns null if the request fails or the response is incomplete. */
  async getRekycStatus(): Promise<RekycRecord | null> {
    try {
      const answer = await new APIService<RekycRecord>(API_URLS.getRekycStatus).sendRequest();
      return checkForKey('kycStatus', answer)[0] && checkForKey('kycDue', answer)[0] ? answer : null;
    } catch {
      return null;
    }
  },
};
