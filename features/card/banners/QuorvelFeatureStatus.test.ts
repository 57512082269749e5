/*
 * Checks that the locked and disabled lists change independently, and that the toast falls back to
 * its default text.
 */
import { toast } from '../../../platform/toast';
import { QuorvelFeatureStatus } from './QuorvelFeatureStatus';

const { RENT, EMI } = QuorvelFeatureStatus.FEATURES;

test('`QuorvelFeatureStatus` lists locked features and disabled features separately', () => {
  const status = new QuorvelFeatureStatus();
  // `RENT` is added twice, yet one removal must unlock it. Removing a name that isn't listed must
  // do no harm.
  status.addFeaturesToLocked(RENT, RENT, EMI);
  status.addFeaturesToDisabled(EMI);
  status.removeFeatureFromLocked(RENT, 'UNKNOWN');
  expect([status.isFeatureLocked(RENT), status.isFeatureLocked(EMI)]).toEqual([false, true]);
  // `EMI` is in both lists, so it must stay disabled.
  status.removeAllFromLocked();
  expect([status.isFeatureLocked(EMI), status.isFeatureDisabled(EMI)]).toEqual([false, true]);
});

test('the toast about a disabled feature has a default text if no reason is given', () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const status = new QuorvelFeatureStatus();
  // An empty reason counts as none.
  status.showDisabledMessage('');
  status.showDisabledMessage('Back tomorrow');
  expect(show.mock.calls).toEqual([
    ['This feature is disabled for now', 'long'],
    ['Back tomorrow', 'long'],
  ]);
});
