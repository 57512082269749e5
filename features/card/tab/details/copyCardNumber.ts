import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { backgroundProcess } from '../../../../platform/backgroundProcess';
import { clipboard } from '../../../../platform/clipboard';
import { os } from '../../../../platform/os';
import { shortcuts } from '../../../../platform/shortcuts';
import { toast } from '../../../../platform/toast';

/** Long enough to reach the shop's page and paste. */
const NUMBER_STAYS = 300_000;
const EXPIRY_STAYS = 3000;

/** Copies a number of bare digits and nothing else; masked ones are no number. */
export async function copyCardNumber(number: string | null, expiry: string | null): Promise<void> {
  if (!number || !/^\d+$/.test(number)) return;
  const isAndroid = os.name === 'android';
  try {
    // From 13 on the system shows what was copied, unless it is marked as sensitive.
    if (isAndroid && Number(GLOBAL_DATA.apiLevel) >= 13) shortcuts.secureCopyToClipboard(number);
    else await clipboard.copy(number);
  } catch {
    return;
  }
  toast.show('Card Number Copied', 'long');
  if (!isAndroid) return;
  const { expirationMonth, expirationYear } = GLOBAL_DATA;
  backgroundProcess.removeCardData([expiry ?? `${expirationMonth}/${expirationYear}`], EXPIRY_STAYS);
  backgroundProcess.removeCardData([number], NUMBER_STAYS);
}
