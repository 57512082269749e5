import type { IconName } from '../../../ui/icons/Icon';

/** Texts on the page `SecuredOffer` for a group of applicants. */
export interface Cohort {
  header: string;
  subHeader: string;
  Reason: {
    /**
     * False to hide the box that explains why applicants of this group need a fixed deposit. The content below the box
     * then moves up.
     */
    isReasonPresent: boolean;
    icon: IconName;
    ReasonHeader: string;
    ReasonSubHeader: string;
  };
  WhyFd: readonly { icon: IconName; text: string }[];
  HowToGetQV?: readonly string[];
}

const whyFd: Cohort['WhyFd'] = [
  { icon: 'check-circle', text: 'You don’t need a credit score or proof of income' },
  { icon: 'insert-chart', text: 'Your FD earns interest while you use your card' },
  { icon: 'lock-open', text: 'You can close your card and your FD at any time' },
];

/** Texts for each group of applicants. The key is the first letter of the cohort code. */
const LongFormCohortData: Readonly<Record<string, Cohort>> = {
  /** Applicants with a bad credit history. */
  B: {
    header: 'Improve your credit score',
    subHeader: 'Open an FD to get a Quorvel card',
    Reason: { isReasonPresent: false, icon: 'info', ReasonHeader: '', ReasonSubHeader: '' },
    WhyFd: [
      { icon: 'star', text: 'Pay every card bill on time to improve your credit score' },
      ...whyFd.slice(1),
    ],
  },
  /** Applicants without a credit history. Applicants of an unknown group see these texts too. */
  C: {
    header: 'You can get a Quorvel card',
    subHeader: 'Create an FD to get your card',
    Reason: {
      isReasonPresent: true,
      icon: 'history',
      ReasonHeader: 'Your first credit card?',
      ReasonSubHeader:
        'Banks check how you repaid earlier loans. If you never had a loan, an FD helps you get a card.',
    },
    WhyFd: whyFd,
    HowToGetQV: ['Choose your FD amount', 'Accept the bank’s offer', 'Pay for your FD to get your card'],
  },
};

export const cohortOf = (cohortType = 'C'): Cohort =>
  Object.hasOwn(LongFormCohortData, cohortType) ? LongFormCohortData[cohortType] : LongFormCohortData.C;
