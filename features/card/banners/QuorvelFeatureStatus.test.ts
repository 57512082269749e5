import { toast } from '../../../platform/toast';
import { QuorvelFeatureStatus } from './QuorvelFeatureStatus';

const { RENT, EMI } = QuorvelFeatureStatus.FEATURES;

test('a feature on the card tab stays locked or disabled until it is removed from the list of locked or disabled features', () => {
  const status = new QuorvelFeatureStatus();
  status.addFeaturesToLocked(RENT, RENT, EMI);
  status.addFeaturesToDisabled(EMI);
  status.removeFeatureFromLocked(RENT, 'UNKNOWN');
  expect([status.isFeatureLocked(RENT), status.isFeatureLocked(EMI)]).toEqual([false, true]);
  status.removeAllFromLocked();
  expect([status.isFeatureLocked(EMI), status.isFeatureDisabled(EMI)]).toEqual([false, true]);
});

test('the toast about a disabled feature has a default text if no reason is given', () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const status = new QuorvelFeatureStatus();
  status.showDisabledMessage('');
  status.showDisabledMessage('Back tomorrow');
  expect(show.mock.calls).toEqual([
    ['This feature is disabled for now', 'long'],
    ['Back tomorrow', 'long'],
  ]);
});
