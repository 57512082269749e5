import { clipboard } from './clipboard';
import { nativeModule } from './nativeModule';

/** Android: what was copied of a card doesn't stay on the clipboard. */
interface BackgroundProcess {
  /** After `delay` milliseconds empties the clipboard if it still holds one of the texts. */
  removeCardData(texts: string[], delay: number): void;
}

async function empty(texts: string[]): Promise<void> {
  if (texts.includes(await clipboard.read())) await clipboard.copy('');
}

export const backgroundProcess: BackgroundProcess = {
  removeCardData(texts, delay) {
    const service = nativeModule<BackgroundProcess>('BackgroundProcess');
    if (service) service.removeCardData(texts, delay);
    // A system that keeps the clipboard from the app empties it itself.
    else setTimeout(() => empty(texts).catch(() => {}), delay);
  },
};
