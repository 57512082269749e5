import { EventChannel } from '../../../core/helpers/EventChannel';
import { onSessionEnd } from '../../../core/session/endSession';
import { openLazySheet } from '../../../ui/sheets/lazySheets';

/** How a mark on a transaction reaches the one sheet that explains it. Every construction answers the same object. */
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

// The first press loads it.
new Forex().eventSubscriber.addListener('open', () => openLazySheet('DCCModal'));
onSessionEnd(() => new Forex().eventSubscriber.emitEvent('close'));
