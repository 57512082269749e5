import { required } from '../../../core/errors/basicValidators';
import { objectAt, objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/**
 * Group of activities of invited friends, such as activating a card. The backend decides how the activities are
 * grouped.
 */
export interface ReferralGroup {
  title: string;
  activities: Record<string, unknown>[];
}

const groupsIn = (answer: unknown): ReferralGroup[] => {
  const groups = objectAt('referralActivitiesData', required(objectAt('', answer), 'record')) ?? {};
  return Object.entries(groups).flatMap(([title, list]) => {
    const activities = objectsAt('', list) ?? [];
    return activities.length > 0 ? { title, activities } : [];
  });
};

export const referralActivities = createQuery({
  request: () => new APIService(API_URLS.referralAcitvity, { validator: groupsIn }).sendRequest(),
});
