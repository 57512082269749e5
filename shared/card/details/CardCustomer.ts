import { recordValidator } from '../../../core/errors/basicValidators';
import { numberAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { onSessionEnd } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

type CustomerProfile = Omit<CardCustomer, 'fetchCustomerDetails'>;

/** Fetches a customer's profile. `id` is a customer number or a card holder token. */
export const readProfile = (id: string): Promise<Record<string, unknown>> =>
  new APIService(API_URLS.customerProfile, {
    pathParams: encodeURIComponent(id),
    validator: recordValidator,
  }).sendRequest();

const profile = createQuery<CustomerProfile>({
  async request() {
    const answer = await readProfile(GLOBAL_DATA.customerNo[0] ?? '');
    return {
      status: stringAt('status', answer),
      customerNo: stringAt('customerNo', answer),
      firstName: stringAt('firstName', answer),
      lastName: stringAt('lastName', answer),
      mobileNo: stringAt('mobileNo', answer),
      email: stringAt('email', answer),
      appDashboardState: numberAt('appDashboardState', answer),
    };
  },
  onData({ email }) {
    GLOBAL_DATA.userEmail = email ?? null;
  },
});

/** Profile of the signed-in customer. `new CardCustomer()` always returns the same instance. */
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

  constructor(known: CustomerProfile = {}) {
    if (CardCustomer.instance) return CardCustomer.instance;
    CardCustomer.instance = this;
    Object.assign(this, known);
  }

  /** Fetches the profile if it isn't loaded yet. Also stores the email ID in the session. */
  async fetchCustomerDetails(): Promise<this> {
    if (!this.customerNo) Object.assign(this, await profile.fetch());
    return this;
  }
}
