import type { Unsubscribe } from './Unsubscribe';

export interface Keys {
  /** What is typed while no field has the focus: "1", "Backspace". Phones have their own keys on the screen. */
  onKey(fn: (key: string) => void): Unsubscribe;
}

export const keys: Keys = { onKey: () => () => {} };
