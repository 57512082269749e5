interface Question {
  title: string;
  button: string;
  /** What follows from a yes, and the state that is drawn beside it. */
  description: string;
  next: string;
}

const pause: Question = {
  title: 'Do you want to Pause Auto-Pay?',
  button: 'Pause Auto-Pay',
  description: 'Your bills aren’t paid by themselves until you resume it. Please pay them here until then.',
  next: 'paused',
};

/** What the customer is asked before a mandate changes, by its state or by what is to happen. */
export const mandateQuestions: Readonly<Record<string, Question>> = {
  active: pause,
  paused: pause,
  pause,
  resume: {
    title: 'Do you want to Resume Auto-Pay?',
    button: 'Resume Auto-Pay',
    description: 'Your bills are paid by themselves again.',
    next: 'active',
  },
  inactive: {
    title: 'Do you want to activate Auto-Pay?',
    button: 'Activate Auto-Pay',
    description: 'Your bills are paid by themselves from now on.',
    next: 'active',
  },
  expiring: {
    title: 'Do you want to renew Auto-Pay?',
    button: 'Renew Auto-Pay',
    description: 'The old order to your bank ends now, and you set up a new one right after.',
    next: 'active',
  },
  expired: {
    title: 'Do you want to reactivate Auto-Pay?',
    button: 'Reactivate Auto-Pay',
    description: 'You set up a new order to your bank.',
    next: 'active',
  },
  deactivate: {
    title: 'Do you want to deactivate Auto-Pay?',
    button: 'Deactivate Auto-Pay',
    description: 'Your bills are no longer paid by themselves. You can set it up again at any time.',
    next: 'deactivate',
  },
};
