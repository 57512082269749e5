import { type Cell, createGlobalState } from '../../core/records/createGlobalState';

export interface Feature {
  featureConfig?: Record<string, unknown>;
  name?: string;
  id?: number;
  state?: string;
}

/** Features by code: "EMI", "TRIP_MODE", "5x_Ration", "VOREDOV", "DEMOG", "UPI". */
export type FeaturesConfig = Record<string, Feature | undefined>;

/** Available features. A feature is available if the object contains its code. Null until the features are loaded. */
export const FEATURES_CONFIG_DATA = createGlobalState<{ featuresConfig: Cell<FeaturesConfig | null> }>(
  () => ({
    featuresConfig: [null],
  }),
);
