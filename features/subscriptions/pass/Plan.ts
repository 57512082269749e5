import { needed } from '../../../core/errors/basicValidators';
import { flagAt, idAt, numberAt, recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { PlanStatus } from '../../../shared/subscriptions/PlanStatus';

/** One of the things that a plan of the membership pass brings. */
export interface Benefit {
  logoURL?: string;
  title: string;
  subtitle: string;
  body: string;
  footer: string;
  termsAndConditions: string[];
  /** Where redeeming it leads, for `redirectTo`. */
  redirectType?: string;
  redirectValue?: string;
  /** "1 of 3 used" */
  customerExhaustion: string;
}

/** A plan of the membership pass, as one customer has it. */
export interface Plan {
  uuid: string;
  metaData: { title: string };
  isNew: boolean;
  enrollmentStatus: {
    uuid: string;
    status?: string;
    startTimestamp?: string | number;
    endTimestamp?: string | number;
  };
  benefits: Benefit[];
}

export interface PlanIds {
  planUUId: string;
  customerEnrollmentUUId: string;
}

function benefitOf(record: unknown): Benefit {
  const metaData = recordAt('benefit.metaData', record);
  const text = (name: string) => textAt(name, metaData) ?? '';
  const terms = recordAt('', metaData)?.termsAndConditions;
  return {
    logoURL: textAt('logoURL', metaData),
    title: text('title'),
    subtitle: text('subtitle'),
    body: text('body'),
    footer: text('footer'),
    termsAndConditions: Array.isArray(terms) ? terms.filter((term) => typeof term === 'string') : [],
    redirectType: textAt('redirectType', metaData),
    redirectValue: idAt('redirectValue', metaData),
    customerExhaustion: textAt('benefit.dynamicMetaData.customerExhaustion', record) ?? '',
  };
}

export function planOf(record: unknown): Plan {
  const timeAt = (path: string) => numberAt(path, record) ?? textAt(path, record);
  return {
    uuid: needed(idAt('uuid', record), 'uuid'),
    metaData: { title: textAt('metaData.title', record) ?? 'VorEdov' },
    isNew: flagAt('dynamicMetaData.isNew', record) === true,
    enrollmentStatus: {
      uuid: needed(idAt('enrollmentStatus.uuid', record), 'enrollmentStatus.uuid'),
      status: textAt('enrollmentStatus.status', record),
      startTimestamp: timeAt('enrollmentStatus.startTimestamp'),
      endTimestamp: timeAt('enrollmentStatus.endTimestamp'),
    },
    benefits: (recordsAt('benefits', record) ?? []).map(benefitOf),
  };
}

export const idsOf = ({ uuid, enrollmentStatus }: Plan): PlanIds => ({
  planUUId: uuid,
  customerEnrollmentUUId: enrollmentStatus.uuid,
});

const running: readonly (string | undefined)[] = [PlanStatus.ACTIVATED, PlanStatus.UPCOMING, 'ONGOING'];
const over: readonly (string | undefined)[] = ['EXPIRED', 'CANCELLED'];

/** The customer has taken it. */
export const isRunning = ({ enrollmentStatus }: Plan): boolean => running.includes(enrollmentStatus.status);

/** Whether the customer can still take it. */
export const mayActivate = (plan: Plan): boolean =>
  !isRunning(plan) && !over.includes(plan.enrollmentStatus.status);
