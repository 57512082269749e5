import type { RouteName } from '../../../core/navigation/Routes';

interface CliCard {
  title: string;
  body: string;
  /** Button of the tile. Undefined if the tile only shows a text. */
  button?: { title: string; action: 'notify' } | { title: string; action: 'redirect'; target: RouteName };
}

/** Analytics event for a press on the button of the credit limit tile. It is the same for all offers. */
export const cliActionEvent = {
  action: 'IncreaseLimitClicked',
  pageName: 'DashboardProfileScreen',
  type: 'PQ',
  topup: 'false',
};

const cliCardData = {
  NotNotified: {
    title: 'Increase Credit limit',
    body: 'Credit limit upgrades are offered to eligible users every 6 months. Click on Notify me to get timely alerts! ',
    button: { title: 'Notify me', action: 'notify' },
  },
  Notified: {
    title: 'Increase Credit limit',
    body: "We've received your request to inform you about credit limit increase offers",
  },
  IncreaseLimit: {
    title: 'Get a higher credit limit',
    body: 'Increase your purchasing power with a higher credit limit.',
    button: { title: 'Proceed Now', action: 'redirect', target: 'IncreaseLimit' },
  },
  ReduceLimit: {
    title: 'Your credit limit may be reduced',
    body: 'The bank wants to lower your credit limit.',
    button: { title: 'Proceed Now', action: 'redirect', target: 'IncreaseLimit' },
  },
} satisfies Record<string, CliCard>;

export type CliState = keyof typeof cliCardData;
export const cliCardOf = (state: CliState): CliCard => cliCardData[state];
