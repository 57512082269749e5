import { backgroundProcess } from '../../platform/backgroundProcess';
import { clipboard } from '../../platform/clipboard';
import { os } from '../../platform/os';
import { shortcuts } from '../../platform/shortcuts';
import { onSessionEnd } from '../session/endSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';

let newest: { text: string } | undefined;

/**
 * Copies a secret to the clipboard, such as a card number or the code of a gift card. The secret is removed from the
 * clipboard when the session ends.
 *
 * Returns a function that returns true as long as this is the latest copied secret. Call that function before you clear
 * the clipboard yourself, so that you don't remove another secret.
 */
export async function copySecretly(text: string): Promise<() => boolean> {
  const own = { text };
  newest = own;
  // Marks the text as sensitive, because Android 13 and later would otherwise show a preview of the copied text.
  if (os.name === 'android' && Number(GLOBAL_DATA.apiLevel) >= 13) shortcuts.secureCopyToClipboard(text);
  else await clipboard.copy(text);
  return () => newest === own;
}

onSessionEnd(() => {
  if (newest) backgroundProcess.removeCardData([newest.text], 0);
  newest = undefined;
});
