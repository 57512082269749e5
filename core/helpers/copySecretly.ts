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
 * Returns a function that returns true until another secret is copied or the session ends. If you remove the secret
 * earlier, call this function first, because the clipboard may contain another secret by then.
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
