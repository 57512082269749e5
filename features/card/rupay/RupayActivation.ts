import { EventChannel } from '../../../core/helpers/EventChannel';
import { checkForKey, getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { createRecord } from '../../../core/records/createRecord';
import type { Feature, FeaturesConfig } from '../../../core/records/FEATURES_CONFIG_DATA';

interface RupayConfig {
  /** UPI is offered to the customer. */
  upiEnabled: boolean;
  /** So is the RuPay card on UPI. */
  rupayEnabled: boolean;
  /** Payments with the RuPay card on UPI have started. */
  isSwitchLive: boolean;
  /** The bank code of the card's own credit account. */
  iin: string | null;
}

const initial = (): RupayConfig => ({
  upiEnabled: false,
  rupayEnabled: false,
  isSwitchLive: false,
  iin: null,
});

/** What UPI and the RuPay card are to the signed-in customer. */
export const RupayActivation = {
  config: createRecord(initial),

  /** The way into every UPI flow: its process type is the event. */
  eventSubscriber: new EventChannel<Record<string, Record<string, unknown>>>(),

  /** Takes the customer's features as the backend answers them. */
  loadConfig(features: FeaturesConfig): void {
    const upi = checkForKey<Feature>('UPI', features, true)?.featureConfig;
    // The backend's record holds more fields than these.
    const given = getDefinedKeysFromData((upi ?? {}) as Partial<RupayConfig>, [
      'upiEnabled',
      'rupayEnabled',
      'isSwitchLive',
      'iin',
    ]);
    Object.assign(RupayActivation.config, initial(), given);
  },
};
