/*
 * Draws the notices of the UPI status sheet, one component for each way the activation can be held
 * up. They share the `useRupayActivation` store: some read from it what to show, and their buttons
 * act on it through `close` or `retry`. Only the update notice goes elsewhere, to the app's
 * updater.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { appUpdate } from '../../../platform/appUpdate';
import { toast } from '../../../platform/toast';
import { useRupayActivation } from '../../../shared/upi/rupay/useRupayActivation';
import { BrandAndBankFooter } from '../../../ui/branding/BrandAndBankFooter';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { PermissionPanel } from './PermissionPanel';
import { StatusNotice } from './StatusNotice';
import { FailurePicture, LockPicture, UpdateIllustration } from './statusPictures';

/**
 * `getState()` fetches the store at the moment of the press, so these helpers work outside
 * components and subscribe to nothing.
 */
const close = () => useRupayActivation.getState().closeStatusModal();
const retry = () => useRupayActivation.getState().retry();

export function NotEligible() {
  const [isNoted, setIsNoted] = useState(false);
  useEffect(() => {
    // The timer starts only after the press and leaves the busy button on view for 1.5 seconds.
    // The cleanup cancels it on unmount, so a late `close` can't hit a sheet opened afterwards.
    if (!isNoted) return;
    const timer = setTimeout(close, 1500);
    return () => clearTimeout(timer);
  }, [isNoted]);
  return (
    <View style={{ gap: DIMENSIONS.SPACING.r }}>
      <StatusNotice
        picture={<LockPicture />}
        title="Currently you are not eligible for Quorvel UPI"
        button="Notify me"
        isBusy={isNoted}
        onPress={() => setIsNoted(true)}
      />
      <BrandAndBankFooter />
    </View>
  );
}

export function PermissionRequired() {
  const state = useRupayActivation((store) => store.statusModalState);
  // HIDDEN is passed as null so that it doesn't count as something to show; the panel keeps the
  // state before it.
  const shown = useLastNonNull(state === 'HIDDEN' ? null : state);
  return <PermissionPanel permissionModalState={shown} grantText="Grant Permissions" callback={retry} />;
}

export const AccessLockedUPI = () => (
  <StatusNotice
    picture={<LockPicture />}
    title="UPI Access Locked"
    lines={[
      'UPI feature is available only on devices and OS compliant with NPCI guidelines. Please use a compliant device to proceed.',
    ]}
    button="Okay"
    onPress={close}
  />
);

export const UpdateRequired = () => (
  <StatusNotice
    picture={<UpdateIllustration />}
    title="Update app for registration"
    lines={['App update is required to securely register you to Quorvel UPI']}
    button="Update Now"
    onPress={() =>
      appUpdate.startImmediateUpdate((error) => {
        // The notice stays in place after a failure, so the customer can press the button again.
        if (error) toast.show('Something went wrong while updating the app, please try again!', 'long');
      })
    }
  />
);

export function FlowFailed() {
  const lines = useRupayActivation((state) => state.errorMessage);
  return (
    <StatusNotice
      picture={<FailurePicture />}
      title="Something went wrong"
      lines={lines}
      button="Retry"
      onPress={retry}
    />
  );
}
