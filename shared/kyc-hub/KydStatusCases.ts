/** What a restricted account's owner is told. */
export interface BlockCodeCard {
  additionalDetails: {
    show?: boolean;
    title?: string;
    body?: string;
    largeIcon?: string;
    /** Only the first one is offered. */
    cta?: readonly { name: string; redirectType: string; redirectValue: string }[];
    /** The action leads to the page that the backend names beside the status. */
    redirectCaptureLink?: boolean;
  };
}

/** The block codes that the customer can do something about. */
export const BLOCK_CODES = { KYD: 'KYD' } as const;

const pending: BlockCodeCard = {
  additionalDetails: {
    show: true,
    title: 'KYC Pending',
    body: " We couldn't reach you for KYC verification. Please complete the process to reactivate your account",
    cta: [{ name: 'Start Now', redirectType: 'WEB_EXTERNAL', redirectValue: '' }],
    redirectCaptureLink: true,
  },
};

/** The block code KYD, by how far the customer has got with it. */
export const KydStatusCases: Readonly<Record<string, BlockCodeCard | undefined>> = {
  UNDER_REVIEW: {
    additionalDetails: {
      show: true,
      title: 'KYC Under Review',
      body: 'Your Quorvel Credit Card KYC is currently under review, and you may face transaction declines.',
      redirectCaptureLink: false,
    },
  },
  RE_EVALUATING: pending,
  INITIATED: pending,
  APPROVED: { additionalDetails: { show: false } },
  REJECTED: {
    additionalDetails: {
      show: true,
      title: 'KYC Declined',
      body: 'Sorry, your KYC was declined due to bank guidelines, and you may face transaction declines.',
    },
  },
};
