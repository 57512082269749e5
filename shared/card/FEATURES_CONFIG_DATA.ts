import { type Cell, createGlobalState } from '../../core/records/createGlobalState';

export interface Feature {
  featureConfig?: Record<string, unknown>;
  name?: string;
  id?: number;
  state?: string;
}

/** By feature code: "EMI", "TRIP_MODE", "5x_Ration", "VOREDOV", "DEMOG", "UPI". */
export type FeaturesConfig = Record<string, Feature | undefined>;

/** A feature is on when its code is a key of the record. Null means not loaded yet, so all are off. */
export const FEATURES_CONFIG_DATA = createGlobalState<{ featuresConfig: Cell<FeaturesConfig | null> }>(
  () => ({
    featuresConfig: [null],
  }),
);
