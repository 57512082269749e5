import { setRoutePaths } from '../../../core/navigation/navigate';
import { phone } from '../../../sandbox/testing';
import { followShortcuts } from './followShortcuts';

test('the shortcut that started the app is followed once, then each one that is pressed', async () => {
  setRoutePaths({ PrimaryControls: ['PrimaryControls'], QuorvelControls: ['QuorvelControls'] });
  const navigate = jest.fn();
  phone.launchShortcut = 'copy_card_no_sc';
  const stop = followShortcuts({ navigate });
  await phone.send('sdk', { event: 'openShortcut', payload: 'card_controls_sc' });
  await phone.send('sdk', { event: 'openShortcut', payload: 'no_such_sc' });
  stop();
  followShortcuts({ navigate })();
  expect(navigate.mock.calls).toEqual([
    ['PrimaryControls', { autoCopyCardDetails: true }],
    ['QuorvelControls', { openCardControls: true }],
  ]);
});
