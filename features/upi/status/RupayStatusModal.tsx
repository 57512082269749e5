import type { ComponentType } from 'react';
import { View } from 'react-native';
import { os } from '../../../platform/os';
import { useUnreadResult } from '../../../shared/upi/payment/useUnreadResult';
import type { ModalState } from '../../../shared/upi/rupay/rupayStates';
import { useRupayActivation } from '../../../shared/upi/rupay/useRupayActivation';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import {
  AccessLockedUPI,
  FlowFailed,
  NotEligible,
  PermissionRequired,
  UpdateRequired,
} from './statusNotices';

const Loading = () => (
  <View style={{ alignItems: 'center', gap: 16, paddingVertical: 32 }}>
    <LoaderAnimation width={64} height={64} />
    <VynText fontStyle="semiBold">Getting UPI ready</VynText>
  </View>
);

const notices: Partial<Record<ModalState, ComponentType>> = {
  LOADING: Loading,
  NOT_ELIGIBLE: NotEligible,
  PERMISSION_REQUIRED_DENIED: PermissionRequired,
  PERMISSION_REQUIRED_BLOCKED: PermissionRequired,
  ACCESS_LOCKED: AccessLockedUPI,
  UPDATE_REQUIRED: UpdateRequired,
  ERROR: FlowFailed,
};

/**
 * Returns true while a page asks for the UPI PIN or shows a payment result. The loading sheet is hidden during this
 * time, because it would block the back button of the page.
 */
function useIsPaymentInFront(): boolean {
  const isPaying = useUpiPayment((state) => state.isPaying);
  const isOnSdkPage = useUpiManagement((state) => state.runningAction !== null);
  const isUnread = useUnreadResult((result) => result.isUnread);
  return isPaying || isOnSdkPage || isUnread;
}

/** Shows that UPI is loading, or why UPI can't open. */
export default function RupayStatusModal() {
  const state = useRupayActivation((store) => store.statusModalState);
  const close = useRupayActivation((store) => store.closeStatusModal);
  const isQuiet = useIsPaymentInFront() && state === 'LOADING';
  const shown = useLastNonNull(state === 'HIDDEN' ? null : state);

  const Notice = shown && notices[shown];
  return (
    <Drawer
      isVisible={state !== 'HIDDEN' && !isQuiet}
      closeModal={close}
      // While UPI is loading, a touch outside the sheet doesn't close it. To cancel, the customer presses the back
      // button, or swipes on iPhones, which have no back button.
      closesBeside={state !== 'LOADING'}
      isSwipeable={state !== 'LOADING' || os.name === 'ios'}
      label="Quorvel UPI"
    >
      <DrawerMarker />
      {Notice && <Notice />}
    </Drawer>
  );
}
