import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { backgroundProcess } from '../../platform/backgroundProcess';
import { clipboard } from '../../platform/clipboard';
import { os } from '../../platform/os';
import { shortcuts } from '../../platform/shortcuts';
import { toast } from '../../platform/toast';
import { useCallStateStore } from '../launch/guards/useCallStateStore';

/** During a call the customer is told why not: somebody who asks for the number on the phone is no bank. */
export function mayCopyCardNumber(): boolean {
  const isOnCall = useCallStateStore.getState().isVisible;
  if (isOnCall) toast.show('End your call to copy card number. This is a security precaution.', 'long');
  return !isOnCall;
}

/** Long enough to reach the shop's page and paste. */
const STAYS = 300_000;

/** Copies the card's number, expiry or CVV. On Android it neither shows on the screen nor stays on the clipboard. */
export async function copyCardDetail(text: string): Promise<void> {
  const isAndroid = os.name === 'android';
  // From 13 on the system shows what was copied, unless it is marked as sensitive.
  if (isAndroid && Number(GLOBAL_DATA.apiLevel) >= 13) shortcuts.secureCopyToClipboard(text);
  else await clipboard.copy(text);
  if (isAndroid) backgroundProcess.removeCardData([text], STAYS);
}
