import { copySecretly } from '../../core/helpers/copySecretly';
import { backgroundProcess } from '../../platform/backgroundProcess';
import { os } from '../../platform/os';
import { toast } from '../../platform/toast';
import { useCallStateStore } from '../launch/guards/useCallStateStore';

/**
 * Returns false and shows a warning if the customer is on a phone call, because fraudsters call customers and ask for
 * the card number.
 */
export function mayCopyCardNumber(): boolean {
  const isOnCall = useCallStateStore.getState().isVisible;
  if (isOnCall) toast.show('End your call to copy card number. This is a security precaution.', 'long');
  return !isOnCall;
}

/**
 * Time until the copied text is removed from the clipboard, in milliseconds. The customer needs enough time to paste
 * the text on a store's website.
 */
const CLIPBOARD_MS = 300_000;

/** Copies the card number, expiry date or CVV. Android removes the text from the clipboard after 5 minutes. */
export async function copyCardDetail(text: string): Promise<void> {
  await copySecretly(text);
  if (os.name === 'android') backgroundProcess.removeCardData([text], CLIPBOARD_MS);
}
