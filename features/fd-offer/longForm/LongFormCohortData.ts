import type { IconName } from '../../../ui/icons/Icon';

/** Texts of the long page for a group of applicants. */
export interface Cohort {
  header: string;
  subHeader: string;
  Reason: {
    /** False if this group sees no card with a reason. The content below then moves up. */
    isReasonPresent: boolean;
    icon: IconName;
    ReasonHeader: string;
    ReasonSubHeader: string;
  };
  WhyFd: readonly { icon: IconName; text: string }[];
  HowToGetQV?: readonly string[];
}

const whyFd: Cohort['WhyFd'] = [
  { icon: 'check-circle', text: 'No credit score and no proof of income needed' },
  { icon: 'insert-chart', text: 'Your money earns interest while you use the card' },
  { icon: 'lock-open', text: 'You can close the FD whenever you want' },
];

/** Texts by the first letter of the cohort code. */
const LongFormCohortData: Readonly<Record<string, Cohort>> = {
  /** Applicants with a bad credit history. */
  B: {
    header: 'A fresh start for your credit score',
    subHeader: 'Get the Quorvel card with an FD',
    Reason: { isReasonPresent: false, icon: 'info', ReasonHeader: '', ReasonSubHeader: '' },
    WhyFd: [{ icon: 'star', text: 'Each bill you pay on time improves your score' }, ...whyFd.slice(1)],
  },
  /** Applicants without a credit history, and all others. */
  C: {
    header: 'Your Quorvel is almost yours',
    subHeader: 'Create an FD and get an assured card',
    Reason: {
      isReasonPresent: true,
      icon: 'history',
      ReasonHeader: 'New to credit?',
      ReasonSubHeader:
        'Banks check your credit history. Yours is still short, so an FD helps you get a card.',
    },
    WhyFd: whyFd,
    HowToGetQV: ['Choose your FD amount', 'Accept the bank’s offer', 'Pay the FD, and the card is ready'],
  },
};

export const cohortOf = (cohortType = 'C'): Cohort =>
  Object.hasOwn(LongFormCohortData, cohortType) ? LongFormCohortData[cohortType] : LongFormCohortData.C;
