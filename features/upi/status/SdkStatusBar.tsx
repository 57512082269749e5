/*
 * Mounts a status bar style while an SDK action runs. Unmounting it lets the style of the page
 * below apply again.
 */
import { StatusBar } from 'react-native';
import { os } from '../../../platform/os';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';

export default function SdkStatusBar() {
  const isOnSdkPage = useUpiManagement((state) => state.runningAction !== null);
  return isOnSdkPage ? (
    <StatusBar animated barStyle={os.name === 'ios' ? 'dark-content' : 'light-content'} />
  ) : null;
}
