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
 * Reads what the phone keeps encrypted. For a message iPhones start the app behind their lock, where each read is
 * refused: then it waits until somebody looks at the app, and reads again. "Refused" is never "none".
 */
export async function readInFront<Value>(read: () => Promise<Value>): Promise<Value> {
  try {
    return await read();
  } catch {
    // Somebody may have unlocked the phone since.
    if (shell.appState() !== 'active') await inFront();
    return read();
  }
}
