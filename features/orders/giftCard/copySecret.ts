import { GIFT_CARD_NOTIFICATION } from '../../../core/device/createLocalNotification';
import { copySecretly } from '../../../core/helpers/copySecretly';
import { showToast } from '../../../core/logging/showToast';
import { onSessionEnd } from '../../../core/session/endSession';
import { backgroundProcess } from '../../../platform/backgroundProcess';
import { clipboard } from '../../../platform/clipboard';
import { notifications } from '../../../platform/notifications';
import { shell } from '../../../platform/shell';

const words = {
  pin: { copied: 'PIN copied to Clipboard', removed: 'PIN removed from Clipboard' },
  code: { copied: 'Code copied to Clipboard', removed: 'Code removed from Clipboard' },
};
export type Secret = keyof typeof words;

/**
 * Delay before a copied gift card code is removed from the clipboard, in milliseconds. The notification with the code
 * is removed at the same time.
 */
const CLEARS_AFTER_MS = 60_000;
/**
 * Tolerance for the timer that clears the clipboard, in milliseconds. If the timer fires later, the phone has paused
 * the app, and the customer may have copied something in another app.
 */
const TIMER_TOLERANCE_MS = 5_000;

const hideNotification = () => notifications.cancel(GIFT_CARD_NOTIFICATION).catch(() => {});
onSessionEnd(hideNotification);

/**
 * Returns true if the gift card's code is still the latest secret that the app has copied. Returns false if, for
 * example, a card number was copied afterwards.
 */
let isCopied = () => false;

/**
 * Hides a copied gift card code after a minute: removes the notification with the code, and clears the clipboard if the
 * app is open. If another app is open, `backgroundProcess` clears the clipboard.
 */
export function scheduleAndClearBackgroundTask(secret: Secret): void {
  const due = Date.now() + CLEARS_AFTER_MS;
  const isStillCopied = isCopied;
  setTimeout(async () => {
    // Does nothing if the customer has copied another code meanwhile, because that code has its own timer.
    if (isStillCopied !== isCopied) return;
    await hideNotification();
    if (!isStillCopied() || shell.appState() !== 'active' || Date.now() > due + TIMER_TOLERANCE_MS) return;
    showToast(words[secret].removed);
    await clipboard.copy('').catch(() => {});
  }, CLEARS_AFTER_MS);
}

/**
 * Copies the code or the PIN of a gift card, and removes it from the clipboard after one minute. Also removes the
 * notification that may still show the code of the previous gift card.
 */
export async function copySecret(secret: Secret, text: string): Promise<void> {
  isCopied = await copySecretly(text);
  await hideNotification();
  backgroundProcess.removeCardData([text], CLEARS_AFTER_MS);
  scheduleAndClearBackgroundTask(secret);
  showToast(words[secret].copied);
}
