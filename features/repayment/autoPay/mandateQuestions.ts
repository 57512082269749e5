interface Question {
  title: string;
  button: string;
  /**
   * Tells the customer what happens if they confirm, for example that AutoPay stops paying the bills. `next` is the
   * mandate status afterwards.
   */
  description: string;
  next: string;
}

const pause: Question = {
  title: 'Do you want to Pause Auto-Pay?',
  button: 'Pause Auto-Pay',
  description:
    'Auto-Pay won’t pay your card bills until you resume it. Until then, please pay your bills yourself.',
  next: 'paused',
};

/**
 * Confirmation texts for changes of the mandate. The key is either the current mandate status or the change, such as
 * "pause".
 */
export const mandateQuestions: Readonly<Record<string, Question>> = {
  active: pause,
  paused: pause,
  pause,
  resume: {
    title: 'Do you want to Resume Auto-Pay?',
    button: 'Resume Auto-Pay',
    description: 'Auto-Pay will start paying your card bills again.',
    next: 'active',
  },
  inactive: {
    title: 'Do you want to activate Auto-Pay?',
    button: 'Activate Auto-Pay',
    description: 'Your card bills will now be paid automatically.',
    next: 'active',
  },
  expiring: {
    title: 'Do you want to renew Auto-Pay?',
    button: 'Renew Auto-Pay',
    description: 'Your current Auto-Pay will end now. Then you need to set up Auto-Pay again.',
    next: 'active',
  },
  expired: {
    title: 'Do you want to reactivate Auto-Pay?',
    button: 'Reactivate Auto-Pay',
    description: 'You need to set up Auto-Pay again with your bank.',
    next: 'active',
  },
  deactivate: {
    title: 'Do you want to deactivate Auto-Pay?',
    button: 'Deactivate Auto-Pay',
    description: 'Auto-Pay will no longer pay your card bills. You can set it up again at any time.',
    next: 'deactivate',
  },
};
