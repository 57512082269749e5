import { backgroundProcess } from '../../platform/backgroundProcess';
import { clipboard } from '../../platform/clipboard';
import { os } from '../../platform/os';
import { shortcuts } from '../../platform/shortcuts';
import { onSessionEnd } from '../session/endSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';

let newest: { text: string } | undefined;

/**
 * Copies a secret to the clipboard, such as a card number or the code of a gift card. The secret is removed from the
 * clipboard when the session ends. Callers that remove it earlier first call the returned function, which returns false
 * if another secret was copied since, or if the session has ended.
 */
export async function copySecretly(text: string): Promise<() => boolean> {
  const own = { text };
  newest = own;
  // Android 13 and later show a preview of copied text, unless the text is marked as sensitive.
  if (os.name === 'android' && Number(GLOBAL_DATA.apiLevel) >= 13) shortcuts.secureCopyToClipboard(text);
  else await clipboard.copy(text);
  return () => newest === own;
}

onSessionEnd(() => {
  if (newest) backgroundProcess.removeCardData([newest.text], 0);
  newest = undefined;
});
