/*
 * Asks for confirmation before `logout` runs, and shows the sheet as loading while the task is
 * busy.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { ConfirmSheet } from '../../../ui/sheets/ConfirmSheet';
import { logout } from './logout';

interface SheetProps {
  isVisible: boolean;
  onClose: () => void;
}

export function LogoutModal({ isVisible, onClose }: SheetProps) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const leave = () =>
    run(async () => {
      await logout(navigation);
      // `logout` handles a failed request itself and returns normally, so the sheet closes even if
      // the customer is still logged in.
      onClose();
    });
  return (
    <ConfirmSheet
      isVisible={isVisible}
      isLoading={isBusy}
      closeModal={onClose}
      icon="person"
      title="Are you sure you want to log out?"
      confirm="Yes"
      onConfirmPress={leave}
      cancel="No"
    />
  );
}
