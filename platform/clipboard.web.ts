/*
 * Implements the same interface with the browser's own asynchronous clipboard API.
 */
import type { Clipboard } from './clipboard';

export const clipboard: Clipboard = {
  copy: (text) => navigator.clipboard.writeText(text),
  read: () => navigator.clipboard.readText(),
};
