/*
 * Defines what the pages about a declined purchase say and how they look. The page that asks the
 * question picks from `viewStates`, starting at `DEFAULT` and moving to the result that
 * `sendAnswer` returns, so those results have to be keys here. The page opened from the iOS
 * notification picks from `closingViews`. Both hand the chosen view to `VelocityDeclineContainer`.
 */
import type { IconName } from '../../../../ui/icons/Icon';

export interface ViewState {
  logo: IconName;
  /**
   * Selects the icon's colors in `VelocityDeclineContainer`.
   */
  tone: 'question' | 'good' | 'late';
  title: string;
  /**
   * An empty string leaves the line out.
   */
  subtitle: string;
  notes: string;
  /** Opacity of the purchase details. They are faint if it is too late to confirm the purchase. */
  opacityValue: number;
  showTime: boolean;
  primaryButtonText: string;
  secondaryButtonText?: string;
}

/**
 * Shared by `EXPIRED` and `TIMEOUT`, so a change shows on both pages. `APPROVED` reuses its
 * `notes`.
 */
const late = {
  logo: 'schedule',
  tone: 'late',
  title: 'Sorry!\nYour Feedback Time has Expired',
  subtitle: 'We did not receive your response to retry the transaction in the set time',
  notes: 'If your transaction is declined again, please confirm within 15 minutes',
  opacityValue: 0.5,
  showTime: true,
  primaryButtonText: 'Got it',
} satisfies ViewState;

/** Texts of the page before and after the customer's answer. `DEFAULT` asks the question. */
export const viewStates = {
  DEFAULT: {
    logo: 'help-outline',
    tone: 'question',
    title: 'Did you make this purchase?',
    subtitle: 'We declined this purchase to keep your card safe',
    notes: 'If you tap “Yes”, you can try the purchase again right away',
    opacityValue: 1,
    showTime: true,
    primaryButtonText: 'Yes, it was me',
    secondaryButtonText: 'No, it wasn’t me',
  },
  APPROVED: {
    logo: 'check',
    tone: 'good',
    title: 'Thank you for confirming',
    subtitle: 'You can now try the purchase again',
    notes: late.notes,
    opacityValue: 1,
    showTime: false,
    primaryButtonText: 'Got it',
  },
  DECLINED: {
    logo: 'security',
    tone: 'good',
    title: 'We have stopped this purchase',
    subtitle: 'No money was charged to your card',
    notes: 'If someone else tried to use your card, lock it in card controls',
    opacityValue: 1,
    showTime: false,
    primaryButtonText: 'Got it',
  },
  EXPIRED: late,
} satisfies Record<string, ViewState>;

/**
 * `TIMEOUT` is for a purchase that is too old and unanswered. An answered one gets `RESUBMITTED`,
 * even if it is also too old.
 */
export const closingViews = {
  TIMEOUT: late,
  RESUBMITTED: {
    logo: 'check',
    tone: 'good',
    title: 'We’ve already received your\nfeedback on this transaction.',
    subtitle: '',
    notes: 'Continue using Quorvel for safe and\nrisk-free spending',
    opacityValue: 1,
    showTime: false,
    primaryButtonText: 'Got it',
  },
} satisfies Record<string, ViewState>;
