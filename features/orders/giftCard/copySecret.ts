import { showToast } from '../../../core/logging/showToast';
import { backgroundProcess } from '../../../platform/backgroundProcess';
import { clipboard } from '../../../platform/clipboard';
import { notifications } from '../../../platform/notifications';
import { shell } from '../../../platform/shell';

const words = {
  pin: { copied: 'Pin Copied on Clipboard', removed: 'Pin Removed from Clipboard' },
  code: { copied: 'Code copied on Clipboard', removed: 'Code removed from Clipboard' },
};
export type Secret = keyof typeof words;

/** How long it stays where it is needed, in milliseconds. */
const STAYS = 60_000;
/** A timer that has stood still behind another app is late by more than this. */
const LATE = 5_000;

/**
 * Clears up after a minute, also when the page was left or its customer has signed out: the notification that shows the
 * code, and in front whatever is copied by then. Behind another app `backgroundProcess` looks after the clipboard.
 */
export function scheduleAndClearBackgroundTask(secret: Secret, notificationId?: string): void {
  const due = Date.now() + STAYS;
  setTimeout(async () => {
    if (notificationId) await notifications.cancel(notificationId).catch(() => {});
    if (shell.appState() !== 'active' || Date.now() > due + LATE) return;
    showToast(words[secret].removed);
    await clipboard.copy('').catch(() => {});
  }, STAYS);
}

/** Copies what opens a gift card, for a minute. */
export async function copySecret(secret: Secret, text: string): Promise<void> {
  await clipboard.copy(text);
  backgroundProcess.removeCardData([text], STAYS);
  scheduleAndClearBackgroundTask(secret);
  showToast(words[secret].copied);
}
