import type { IconName } from '../../../ui/icons/Icon';

/** The texts of the long page for one kind of applicant. */
export interface Cohort {
  header: string;
  subHeader: string;
  Reason: {
    /** False: there is no card for it, and what follows moves up into its room. */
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

/** By the letter of the cohort code. */
const LongFormCohortData: Readonly<Record<string, Cohort>> = {
  /** With a credit history that speaks against them. */
  B: {
    header: 'A fresh start for your credit score',
    subHeader: 'Get the Quorvel card with an FD',
    Reason: { isReasonPresent: false, icon: 'info', ReasonHeader: '', ReasonSubHeader: '' },
    WhyFd: [{ icon: 'star', text: 'Each bill you pay on time improves your score' }, ...whyFd.slice(1)],
  },
  /** Without a credit history, and everybody else. */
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
