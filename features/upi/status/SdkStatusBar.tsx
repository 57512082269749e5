import { StatusBar } from 'react-native';
import { os } from '../../../platform/os';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';

/** Sets the style of the status bar while a page of the payment SDK is open. */
export default function SdkStatusBar() {
  const isOnSdkPage = useUpiManagement((state) => state.runningAction !== null);
  return isOnSdkPage ? (
    <StatusBar animated barStyle={os.name === 'ios' ? 'dark-content' : 'light-content'} />
  ) : null;
}
