import { backgroundProcess } from '../../platform/backgroundProcess';
import { clipboard } from '../../platform/clipboard';
import { os } from '../../platform/os';
import { shortcuts } from '../../platform/shortcuts';
import { onSessionEnd } from '../session/endSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';

let newest: { text: string } | undefined;

/**
 * Copies what nobody else may see: a card's number, a gift card's code. It goes with the session at the latest. Answers
 * how to find out whether it is still the last such text.
 */
export async function copySecretly(text: string): Promise<() => boolean> {
  const own = { text };
  newest = own;
  // From 13 on the system shows what was copied, unless it is marked as sensitive.
  if (os.name === 'android' && Number(GLOBAL_DATA.apiLevel) >= 13) shortcuts.secureCopyToClipboard(text);
  else await clipboard.copy(text);
  return () => newest === own;
}

onSessionEnd(() => {
  if (newest) backgroundProcess.removeCardData([newest.text], 0);
  newest = undefined;
});
