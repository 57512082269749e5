import { keysAsValues } from '../../../core/helpers/keysAsValues';
import { onSessionEnd } from '../../../core/session/endSession';
import { toast } from '../../../platform/toast';

const without = (list: readonly string[], features: readonly string[]) =>
  list.filter((feature) => !features.includes(feature));

/**
 * Features that are currently locked or disabled for the customer. Banners on the card tab check this list before they
 * open a feature.
 */
export class QuorvelFeatureStatus {
  static readonly FEATURES = keysAsValues(
    'RENT',
    'VYN_CASH',
    'FD_TOP_UP',
    'EMI',
    'FAMILY',
    'TRACK_AND_ACTIVATE',
  );
  readonly messages = { DISABLED: 'This feature is disabled for now' };

  private _lockedFeatures: string[] = [];
  private _disabledFeatures: string[] = [];

  removeAllFromLocked(): void {
    this._lockedFeatures = [];
  }

  removeAllFromDisabled(): void {
    this._disabledFeatures = [];
  }

  isFeatureLocked(feature: string): boolean {
    return this._lockedFeatures.includes(feature);
  }

  showDisabledMessage(message?: string): void {
    toast.show(message || this.messages.DISABLED, 'long');
  }

  // No page uses the members below yet.

  readonly FEATURE_STATUS = keysAsValues('LOCKED', 'DISABLED', 'ACTIVE');

  addFeaturesToLocked(...features: string[]): void {
    this._lockedFeatures = [...new Set([...this._lockedFeatures, ...features])];
  }

  removeFeatureFromLocked(...features: string[]): void {
    this._lockedFeatures = without(this._lockedFeatures, features);
  }

  addFeaturesToDisabled(...features: string[]): void {
    this._disabledFeatures = [...new Set([...this._disabledFeatures, ...features])];
  }

  removeFeatureFromDisabled(...features: string[]): void {
    this._disabledFeatures = without(this._disabledFeatures, features);
  }

  isFeatureDisabled(feature: string): boolean {
    return this._disabledFeatures.includes(feature);
  }
}

export const featureStatus = new QuorvelFeatureStatus();

// Clears the lists after a logout, because the next customer may have access to other features.
onSessionEnd(() => {
  featureStatus.removeAllFromLocked();
  featureStatus.removeAllFromDisabled();
});
