/** Texts and button for a customer whose account is restricted. */
export interface BlockCodeCard {
  additionalDetails: {
    show?: boolean;
    title?: string;
    body?: string;
    largeIcon?: string;
    /** Buttons. Only the first one is shown. */
    cta?: readonly { name: string; redirectType: string; redirectValue: string }[];
    /** True if the button opens the URL that the backend sends with the status. */
    redirectCaptureLink?: boolean;
  };
}

/** The backend's codes for account restrictions that the customer can resolve. */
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

/**
 * Texts and buttons for customers whose account is restricted because of their KYC (block code "KYD"), by the status of
 * the new KYC.
 */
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
