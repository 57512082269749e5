/*
 * Keeps one customer profile for the whole session, shared by all constructions of the class. The
 * backend completes it on request, and the end of the session drops it, so the next construction
 * starts a new record.
 */
import { getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { onSessionEnd } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/**
 * Defines the profile type and also filters the backend's answer: a field that isn't listed here
 * is never copied.
 */
const fields = [
  'status',
  'customerNo',
  'firstName',
  'lastName',
  'mobileNo',
  'email',
  'appDashboardState',
] as const;
export type CustomerProfile = Pick<CardCustomer, (typeof fields)[number]>;

/** The customer's profile. The first construction makes the record, every later one answers it. */
export class CardCustomer {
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
    // An object returned from a constructor replaces the new one, so a profile passed to a later
    // construction is ignored.
    if (CardCustomer.instance) return CardCustomer.instance;
    CardCustomer.instance = this;
    Object.assign(this, profile);
  }

  /** Asks the backend until it has named the customer once. */
  async fetchCustomerDetails(): Promise<this> {
    // A customer number given to the first constructor also counts, and then no request is sent.
    if (this.customerNo) return this;
    const answer = await new APIService<CustomerProfile>(API_URLS.customerProfile, {
      pathParams: GLOBAL_DATA.customerNo[0] ?? '',
    }).sendRequest();
    Object.assign(this, getDefinedKeysFromData(answer, fields));
    return this;
  }
}
