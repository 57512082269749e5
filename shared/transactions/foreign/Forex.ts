import { EventChannel } from '../../../core/helpers/EventChannel';
import { onSessionEnd } from '../../../core/session/endSession';
import { openLazySheet } from '../../../ui/sheets/lazySheets';

/** Event emitter that opens the bottom sheet about DCC transactions. `new Forex()` always returns the same instance. */
export class Forex {
  private static instance?: Forex;
  readonly eventSubscriber = new EventChannel<{ open: undefined; close: undefined }>();

  constructor() {
    if (Forex.instance) return Forex.instance;
    Forex.instance = this;
  }
}

declare module '../../../ui/sheets/lazySheets' {
  interface LazySheetNames {
    DCCModal: true;
  }
}

// Loads the code of the bottom sheet when it opens for the first time.
new Forex().eventSubscriber.addListener('open', () => openLazySheet('DCCModal'));
onSessionEnd(() => new Forex().eventSubscriber.emitEvent('close'));
