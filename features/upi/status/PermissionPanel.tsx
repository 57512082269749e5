import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { links } from '../../../platform/links';
import { PreciseLocationNote } from '../../../ui/PreciseLocationNote';
import { PermissionRows } from './PermissionRows';
import { StatusNotice } from './StatusNotice';
import { PermissionPicture } from './statusPictures';

interface PermissionPanelProps {
  /** Denied: the system asks again. Otherwise only its settings can change the answer. */
  permissionModalState: string | null;
  grantText?: string;
  /** The customer wants to be asked, or comes back from the settings. */
  callback?: () => void;
}

/** What UPI needs of the phone and hasn't got. */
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
