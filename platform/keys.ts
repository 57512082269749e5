import type { Unsubscribe } from './Unsubscribe';

export interface Keys {
  /**
   * Calls `fn` for each key that is pressed while no field has the focus, such as "1" or "Backspace". Only browsers
   * report keys, because phones show the app's own keypad.
   */
  onKey(fn: (key: string) => void): Unsubscribe;
}

export const keys: Keys = { onKey: () => () => {} };
