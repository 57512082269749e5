import { EventChannel } from '../../../core/helpers/EventChannel';
import { onSessionEnd } from '../../../core/session/endSession';
import { openLazySheet } from '../../../ui/sheets/lazySheets';

/**
 * Event emitter that opens and closes the sheet about purchases abroad that were charged in rupees (dynamic currency
 * conversion, DCC). `new Forex()` always returns the same object.
 */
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

// The code of the sheet `DCCModal` is only loaded when the sheet opens for the first time.
new Forex().eventSubscriber.addListener('open', () => openLazySheet('DCCModal'));
onSessionEnd(() => new Forex().eventSubscriber.emitEvent('close'));
