import { on, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import { ashasEarnedBenefits, ashasMemberships, type Membership, membership } from '../records/membership';
import type { Person } from '../records/person';
import { perPerson } from '../state';

// Simulates the backend endpoints for the membership pass: the customer's membership plans, their benefits, and the
// savings.

const plansOf = perPerson((person): Membership[] => {
  if (person.name === 'asha') return ashasMemberships();
  return person.name === 'shirin' ? [membership('vp-9', 'Garden Pass', 'INITIATED')] : [];
});

/** Number of requests that will still return "plans not ready". */
const waits = perPerson((person) => ({ left: person.name === 'shirin' ? 6 : 0 }));

/** Replaces each `icon` in a record by `logoURL`, the image URL of the icon. */
function withPictures(record: object, headers: Headers): unknown {
  const text = JSON.stringify(record, (_, value) =>
    value && typeof value === 'object' && 'icon' in value
      ? { ...value, icon: undefined, logoURL: value.icon && pictureAddress(headers.get('host'), value.icon) }
      : value,
  );
  return JSON.parse(text);
}

const isRunning = ({ enrollmentStatus: { status } }: Membership) =>
  ['ACTIVATED', 'UPCOMING', 'ONGOING'].includes(status);

on('getVorEdovDashboardDetails', 'GET', ({ person, headers }) => {
  const wait = waits(person);
  if (wait.left > 0) {
    wait.left -= 1;
    return { isAsynchronousDataAvailable: false, activatedPlans: [], plans: [] };
  }
  const plans = plansOf(person);
  return withPictures(
    {
      isAsynchronousDataAvailable: true,
      activatedPlans: plans.filter(isRunning),
      plans: plans.filter((plan) => !isRunning(plan)),
    },
    headers,
  );
});

on('getActivatedUpcomingPlans', 'GET', ({ person, headers }) =>
  withPictures(plansOf(person).filter(isRunning), headers),
);

on('getEarnedVorEdovHistory', 'GET', ({ person, headers }) =>
  withPictures({ benefits: person.name === 'asha' ? ashasEarnedBenefits : [] }, headers),
);

/** Finds a membership plan by the end of the request's URL, such as "vp-1/enrollment/en-vp-1". */
function find(person: Person, tail: string): Membership | undefined {
  const [planId, , enrolmentId] = tail.split('/');
  return plansOf(person).find(
    ({ uuid, enrollmentStatus }) => uuid === planId && enrollmentStatus.uuid === enrolmentId,
  );
}

on('getVorEdovPlanDetails', 'GET', ({ person, tail, headers }) => {
  const plan = find(person, tail);
  return plan ? withPictures(plan, headers) : reply(404);
});

on<{ desiredStatus: string }>('postActivatePlan', 'POST', ({ person, tail, body }) => {
  const plan = find(person, tail);
  if (!plan || !tail.endsWith('/activation')) return reply(404);
  if (isRunning(plan)) return reply(409);
  plan.enrollmentStatus.status = body.desiredStatus;
  plan.dynamicMetaData.isNew = false;
  return {};
});
