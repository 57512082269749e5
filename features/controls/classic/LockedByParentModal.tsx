import { ControlQuestion } from '../../../shared/controls/ControlQuestion';
import { parentsName } from '../../../shared/family/familyList';
import { Drawer } from '../../../ui/sheets/Drawer';

const controls = {
  quorvelStatus: { name: 'Quorvel Status', icon: 'QuorvelStatus' },
  allowEcom: { name: 'Online Transactions', icon: 'Ecom' },
  allowPOS: { name: 'POS Transactions', icon: 'POS' },
  allowContactless: { name: 'Contactless Transactions', icon: 'Contactless' },
  allowATM: { name: 'ATM Transactions', icon: 'ATM' },
  allowBharatQR: { name: 'QR Code Transactions', icon: 'BharatQR' },
} as const;

interface LockedByParentModalProps {
  isVisible: boolean;
  onCloseModal: () => void;
  controlName: keyof typeof controls;
}

/** Returns the first name of the main card holder, or "" if the name isn't loaded. */
export const parentsFirstName = (): string => parentsName()?.trim().split(' ')[0] ?? '';

/** Explains that the main card holder has locked a control, and that only they can unlock it. */
export function LockedByParentModal({ isVisible, onCloseModal, controlName }: LockedByParentModalProps) {
  const { name, icon } = controls[controlName];
  const what = controlName === 'quorvelStatus' ? '' : `${name.toLowerCase()} for `;
  return (
    <Drawer isVisible={isVisible} closeModal={onCloseModal} label={name}>
      <ControlQuestion
        icon={icon}
        title={name}
        text={`Ask ${parentsFirstName() || 'your family member'} to unlock ${what}your Quorvel.`}
        cancel="Got it"
        onCancel={onCloseModal}
      />
    </Drawer>
  );
}
