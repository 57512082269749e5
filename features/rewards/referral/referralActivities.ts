import { needed } from '../../../core/errors/basicValidators';
import { recordAt, recordsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

/** What became of the customer's invitations, as the company groups it. */
export interface ReferralGroup {
  title: string;
  activities: Record<string, unknown>[];
}

const groupsIn = (answer: unknown): ReferralGroup[] => {
  const groups = recordAt('referralActivitiesData', needed(recordAt('', answer), 'record')) ?? {};
  return Object.entries(groups).flatMap(([title, list]) => {
    const activities = recordsAt('', list) ?? [];
    return activities.length > 0 ? { title, activities } : [];
  });
};

export const referralActivities = createReading({
  request: () => new APIService(API_URLS.referralAcitvity, { validator: groupsIn }).sendRequest(),
});
