import { checkForKey } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

interface RekycRecord {
  kycStatus: string;
  kycDue: boolean;
  kycDueInDays?: number;
}

/** The KYC that card holders repeat every few years. */
export const RekycApi = {
  /** Null when it can't be learnt. */
  async getRekycStatus(): Promise<RekycRecord | null> {
    try {
      const answer = await new APIService<RekycRecord>(API_URLS.getRekycStatus).sendRequest();
      return checkForKey('kycStatus', answer)[0] && checkForKey('kycDue', answer)[0] ? answer : null;
    } catch {
      return null;
    }
  },
};
