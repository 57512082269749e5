/*
 * Runs followShortcuts against the sandbox phone with a launch shortcut, a press while running, an
 * unknown id and a press after logout.
 */
import { setRoutePaths } from '../../../core/navigation/navigate';
import { endSession } from '../../../core/session/endSession';
import { phone, signInAs } from '../../../sandbox/testing';
import { followShortcuts } from './followShortcuts';

test('a shortcut on the phone’s home screen opens its page once, whether the app was closed or already running', async () => {
  setRoutePaths({ PrimaryControls: ['PrimaryControls'], QuorvelControls: ['QuorvelControls'] });
  const navigate = jest.fn();
  phone.launchShortcut = 'copy_card_no_sc';
  await signInAs('asha');
  // Unsubscribes at once. The second call acts as a remount and must not open PrimaryControls
  // again.
  followShortcuts({ navigate })();
  const stop = followShortcuts({ navigate });
  await phone.send('sdk', { event: 'openShortcut', payload: 'card_controls_sc' });
  await phone.send('sdk', { event: 'openShortcut', payload: 'no_such_sc' });
  // The listener is still attached here, so only the ended session keeps 'offers_sc' from
  // navigating.
  endSession();
  await phone.send('sdk', { event: 'openShortcut', payload: 'offers_sc' });
  stop();
  expect(navigate.mock.calls).toEqual([
    ['PrimaryControls', { autoCopyCardDetails: true }],
    ['QuorvelControls'],
  ]);
});
