import { copySecretly } from '../../core/helpers/copySecretly';
import { backgroundProcess } from '../../platform/backgroundProcess';
import { os } from '../../platform/os';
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

/** Copies the card's number, expiry or CVV. On Android it doesn't stay on the clipboard. */
export async function copyCardDetail(text: string): Promise<void> {
  await copySecretly(text);
  if (os.name === 'android') backgroundProcess.removeCardData([text], STAYS);
}
