import { getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { onSessionEnd } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

export interface CustomerProfile {
  status?: string;
  customerNo?: string;
  firstName?: string;
  lastName?: string;
  mobileNo?: string;
  email?: string;
  appDashboardState?: number;
}

const fields = [
  'status',
  'customerNo',
  'firstName',
  'lastName',
  'mobileNo',
  'email',
  'appDashboardState',
] as const;

/** The customer's profile. The first construction makes the record, every later one answers it. */
export class CardCustomer implements CustomerProfile {
  status?: string;
  customerNo?: string;
  firstName?: string;
  lastName?: string;
  mobileNo?: string;
  email?: string;
  appDashboardState?: number;
  private static instance?: CardCustomer;
  static {
    onSessionEnd(() => {
      CardCustomer.instance = undefined;
    });
  }

  constructor(profile: CustomerProfile = {}) {
    if (CardCustomer.instance) return CardCustomer.instance;
    CardCustomer.instance = this;
    Object.assign(this, profile);
  }

  /** Asks the backend until it has named the customer once. */
  async fetchCustomerDetails(): Promise<this> {
    if (this.customerNo) return this;
    const answer = await new APIService<CustomerProfile>(API_URLS.customerProfile, {
      pathParams: GLOBAL_DATA.customerNo[0] ?? '',
    }).sendRequest();
    Object.assign(this, getDefinedKeysFromData(answer, fields));
    return this;
  }
}
