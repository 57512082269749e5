import { type Cell, createGlobalState } from '../../core/records/createGlobalState';

export interface Feature {
  featureConfig?: Record<string, unknown>;
  name?: string;
  id?: number;
  state?: string;
}

/** Features by code, for example "EMI", "TRIP_MODE" or "UPI". */
export type FeaturesConfig = Record<string, Feature | undefined>;

/**
 * Features that are available to the customer. If the object doesn't contain a feature's code, the feature isn't
 * available. Null until the features are loaded.
 */
export const FEATURES_CONFIG_DATA = createGlobalState<{ featuresConfig: Cell<FeaturesConfig | null> }>(
  () => ({
    featuresConfig: [null],
  }),
);
