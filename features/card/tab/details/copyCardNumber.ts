/*
 * Checks a card number, copies it and confirms with a toast. On Android it then passes the expiry
 * text and a delay to `backgroundProcess`.
 */
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { backgroundProcess } from '../../../../platform/backgroundProcess';
import { os } from '../../../../platform/os';
import { toast } from '../../../../platform/toast';
import { copyCardDetail } from '../../../../shared/home/copyCardDetail';

const EXPIRY_CLEARS_AFTER_MS = 3000;

/** Copies a card number to the clipboard. Masked numbers are ignored. */
export async function copyCardNumber(number: string | null, expiry: string | null): Promise<void> {
  // Only digits pass: null, an empty string and a number with an X or a space all end here.
  if (!number || !/^\d+$/.test(number)) return;
  try {
    await copyCardDetail(number);
  } catch {
    // Leaves before the toast, which would otherwise report a copy that failed.
    return;
  }
  toast.show('Card Number Copied', 'long');
  if (os.name !== 'android') return;
  const { expirationMonth, expirationYear } = GLOBAL_DATA;
  backgroundProcess.removeCardData(
    [expiry ?? `${expirationMonth}/${expirationYear}`],
    EXPIRY_CLEARS_AFTER_MS,
  );
}
