import { clipboard } from './clipboard';
import { optionalNativeModule } from './optionalNativeModule';
import { shell } from './shell';

/** Removes copied card data from the clipboard, even if the customer has opened another app meanwhile. */
interface BackgroundProcess {
  /** Clears the clipboard after `delay` milliseconds if the clipboard still contains one of the texts. */
  removeCardData(texts: string[], delay: number): void;
}

/** Waits until the app is in the foreground, because apps in the background can't use the clipboard. */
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
    // If the system denies access to the clipboard, the error is ignored, because the system then clears the clipboard
    // itself.
    else setTimeout(() => empty(texts).catch(() => {}), delay);
  },
};
