import { clipboard } from './clipboard';
import { optionalNativeModule } from './optionalNativeModule';
import { shell } from './shell';

/** What was copied of a card doesn't stay on the clipboard, also behind another app. */
interface BackgroundProcess {
  /** After `delay` milliseconds empties the clipboard if it still holds one of the texts. */
  removeCardData(texts: string[], delay: number): void;
}

/** Behind another app nobody gets at the clipboard. */
const untilInFront = () =>
  new Promise<void>((resolve) => {
    if (shell.appState() === 'active') return resolve();
    const stop = shell.onAppState((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });

async function empty(texts: string[]): Promise<void> {
  await untilInFront();
  if (texts.includes(await clipboard.read())) await clipboard.copy('');
}

export const backgroundProcess: BackgroundProcess = {
  removeCardData(texts, delay) {
    const service = optionalNativeModule<BackgroundProcess>('BackgroundProcess');
    if (service) service.removeCardData(texts, delay);
    // A system that keeps the clipboard from the app empties it itself.
    else setTimeout(() => empty(texts).catch(() => {}), delay);
  },
};
