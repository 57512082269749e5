import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { links } from '../../../platform/links';
import { PreciseLocationNote } from '../../../ui/PreciseLocationNote';
import { PermissionRows } from './PermissionRows';
import { StatusNotice } from './StatusNotice';
import { PermissionPicture } from './statusPictures';

interface PermissionPanelProps {
  /**
   * "PERMISSION_REQUIRED_DENIED" if the app can ask for the permission again. Otherwise, the customer must allow it in
   * the phone's settings.
   */
  permissionModalState: string | null;
  grantText?: string;
  /** Called when the customer presses the button or returns from the settings. */
  callback?: () => void;
}

/** Explains which permissions UPI still needs, with a button to allow them. */
export function PermissionPanel({
  permissionModalState,
  grantText = 'Grant',
  callback = () => {},
}: PermissionPanelProps) {
  const mayAsk = permissionModalState === 'PERMISSION_REQUIRED_DENIED';
  useOnForeground(callback);
  return (
    <StatusNotice
      picture={<PermissionPicture />}
      title="Permissions Required"
      lines={['To activate UPI payments on your app, please grant the following permissions:']}
      button={mayAsk ? grantText : 'Open Settings'}
      onPress={mayAsk ? callback : () => links.openAppSettings()}
    >
      <PermissionRows />
      <PreciseLocationNote />
    </StatusNotice>
  );
}
