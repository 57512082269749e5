import { shell } from '../../platform/shell';

const inFront = () =>
  new Promise<void>((isThere) => {
    const stop = shell.onAppState((state) => {
      if (state !== 'active') return;
      stop();
      isThere();
    });
  });

/**
 * Reads encrypted data. iOS can start the app for a push notification while the phone is locked, and then rejects each
 * read. In this case, waits until the app is in the foreground and reads again.
 */
export async function readInFront<Value>(read: () => Promise<Value>): Promise<Value> {
  try {
    return await read();
  } catch {
    // If the app is already in the foreground, reads again at once, because the phone may have been unlocked meanwhile.
    if (shell.appState() !== 'active') await inFront();
    return read();
  }
}
