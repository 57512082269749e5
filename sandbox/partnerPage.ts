/** Name of the simulated payment provider. */
export const PROVIDER = 'ArborPay';

/** Button of a partner's page. The target is a URL on web pages, and a function in native SDKs. */
export type Choice<Target> = [label: string, target: Target];

/** Content of a page that simulates another company, such as the payment provider or a bank. */
export interface PartnerPage<Target> {
  partner: string;
  title?: string;
  text?: string;
  choices: Choice<Target>[];
  /** Number of choices that are blue buttons. The default is 1. */
  blueButtons?: number;
}

/**
 * Sorts the buttons of a partner's page. The blue buttons and "Cancel" are for customers. All others are for tests and
 * developers, and lie below the edge of the screen.
 */
export function sortChoices<Target>({ choices, blueButtons = 1 }: PartnerPage<Target>) {
  const rest = choices.slice(blueButtons);
  return {
    blue: choices.slice(0, blueButtons),
    cancel: rest.filter(([label]) => label === 'Cancel'),
    others: rest.filter(([label]) => label !== 'Cancel'),
  };
}

/** Common look of all partners' pages: colours, and the height of "Other choices ↓" at the bottom edge. */
export const look = { ink: '#0F1B33', text: '#3D4A63', grey: '#64708A', blue: '#1A56DB', edge: 40 };
