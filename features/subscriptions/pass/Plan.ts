/*
 * Converts backend records into plans with their benefits and decides from the enrolment status
 * what the customer can do with a plan. Optional texts get defaults during the conversion, so
 * components can use them directly, but both ids of a plan are mandatory. The ids from `idsOf`
 * travel together as navigation parameters and as arguments for activation, because a plan is
 * addressed along with its enrolment.
 */
import { required } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { PlanStatus } from '../../../shared/subscriptions/PlanStatus';

/** Benefit of a membership plan. */
export interface Benefit {
  logoURL?: string;
  title: string;
  subtitle: string;
  body: string;
  footer: string;
  /**
   * Empty if the record has no list of terms.
   */
  termsAndConditions: string[];
  /** Arguments for `redirectTo`, which opens a page when the customer redeems the benefit. */
  redirectType?: string;
  redirectValue?: string;
  /** Usage so far, for example "1 of 3 used". */
  customerExhaustion: string;
}

/** Plan of the membership pass with the customer's enrolment. */
export interface Plan {
  uuid: string;
  metaData: { title: string };
  isNew: boolean;
  enrollmentStatus: {
    uuid: string;
    status?: string;
    /**
     * Kept as the backend sent it, either a number or a string, so code that reads it must handle
     * both.
     */
    startTimestamp?: string | number;
    endTimestamp?: string | number;
  };
  benefits: Benefit[];
}

export interface PlanIds {
  planUUId: string;
  customerEnrollmentUUId: string;
}

/**
 * Missing texts become empty strings, which the cards compare with `''` to leave out a section.
 * The logo and the redirect stay undefined instead, because for those the absence itself is
 * checked.
 */
function benefitOf(record: unknown): Benefit {
  const metaData = objectAt('benefit.metaData', record);
  const text = (name: string) => stringAt(name, metaData) ?? '';
  // Read as a raw value since its type is unknown. Anything but an array gives an empty list, and
  // entries that aren't strings are dropped: `['A', 5, 'B']` becomes `['A', 'B']`.
  const terms = objectAt('', metaData)?.termsAndConditions;
  return {
    logoURL: stringAt('logoURL', metaData),
    title: text('title'),
    subtitle: text('subtitle'),
    body: text('body'),
    footer: text('footer'),
    termsAndConditions: Array.isArray(terms) ? terms.filter((term) => typeof term === 'string') : [],
    redirectType: stringAt('redirectType', metaData),
    redirectValue: idAt('redirectValue', metaData),
    customerExhaustion: stringAt('benefit.dynamicMetaData.customerExhaustion', record) ?? '',
  };
}

export function planOf(record: unknown): Plan {
  // Tries the number first and falls back to the string, without converting one into the other.
  const timeAt = (path: string) => numberAt(path, record) ?? stringAt(path, record);
  return {
    uuid: required(idAt('uuid', record), 'uuid'),
    metaData: { title: stringAt('metaData.title', record) ?? 'VorEdov' },
    isNew: booleanAt('dynamicMetaData.isNew', record) === true,
    enrollmentStatus: {
      uuid: required(idAt('enrollmentStatus.uuid', record), 'enrollmentStatus.uuid'),
      status: stringAt('enrollmentStatus.status', record),
      startTimestamp: timeAt('enrollmentStatus.startTimestamp'),
      endTimestamp: timeAt('enrollmentStatus.endTimestamp'),
    },
    benefits: (objectsAt('benefits', record) ?? []).map(benefitOf),
  };
}

export const idsOf = ({ uuid, enrollmentStatus }: Plan): PlanIds => ({
  planUUId: uuid,
  customerEnrollmentUUId: enrollmentStatus.uuid,
});

/**
 * An upcoming plan counts as running because it is already activated and must not be offered for
 * activation again. The element type includes undefined so that `includes` accepts a plan without
 * a status.
 */
const running: readonly (string | undefined)[] = [PlanStatus.ACTIVATED, PlanStatus.UPCOMING, 'ONGOING'];
const over: readonly (string | undefined)[] = ['EXPIRED', 'CANCELLED'];

/** Returns true if the customer has activated the plan. */
export const isRunning = ({ enrollmentStatus }: Plan): boolean => running.includes(enrollmentStatus.status);

/**
 * Works by exclusion: a missing or unknown status allows activation. For example, 'EXPIRED' is in
 * `over` and gives false, 'ONGOING' is in `running` and gives false, and undefined is in neither
 * and gives true.
 */
export const mayActivate = (plan: Plan): boolean =>
  !isRunning(plan) && !over.includes(plan.enrollmentStatus.status);
