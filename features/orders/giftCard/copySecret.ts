import { GIFT_CARD_NOTIFICATION } from '../../../core/device/createLocalNotification';
import { copySecretly } from '../../../core/helpers/copySecretly';
import { showToast } from '../../../core/logging/showToast';
import { onSessionEnd } from '../../../core/session/endSession';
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

const hideNotification = () => notifications.cancel(GIFT_CARD_NOTIFICATION).catch(() => {});
onSessionEnd(hideNotification);

/** Of the newest gift card: whether nothing else that is secret was copied since. */
let isCopied = () => false;

/**
 * Clears up after a minute, also when the page was left: the notification that shows the code, and in front whatever is
 * copied by then. Behind another app `backgroundProcess` looks after the clipboard.
 */
export function scheduleAndClearBackgroundTask(secret: Secret): void {
  const due = Date.now() + STAYS;
  const isStillCopied = isCopied;
  setTimeout(async () => {
    // What was copied later has a minute of its own.
    if (isStillCopied !== isCopied) return;
    await hideNotification();
    if (!isStillCopied() || shell.appState() !== 'active' || Date.now() > due + LATE) return;
    showToast(words[secret].removed);
    await clipboard.copy('').catch(() => {});
  }, STAYS);
}

/** Copies what opens a gift card, for a minute. A notification that still shows another one's code goes. */
export async function copySecret(secret: Secret, text: string): Promise<void> {
  isCopied = await copySecretly(text);
  await hideNotification();
  backgroundProcess.removeCardData([text], STAYS);
  scheduleAndClearBackgroundTask(secret);
  showToast(words[secret].copied);
}
