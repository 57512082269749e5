/*
 * Shows a drawer that tells the customer whom to ask about a control that the primary card holder
 * has locked. The table of controls supplies title and icon, and the name comes from the shared
 * family record. The drawer changes nothing itself: its button and the drawer's own closing both
 * call `onCloseModal`.
 */
import { StyleSheet, View } from 'react-native';
import { FAMILY_DATA } from '../../../../core/records/FAMILY_DATA';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { ControlIcon } from './ControlIcon';

/**
 * The keys are also the type of `controlName`, so an entry added here is at once accepted as a
 * prop. Each `name` serves as the title and, in lower case, as part of the sentence.
 */
const controls = {
  quorvelStatus: { name: 'Quorvel Status', icon: 'QuorvelStatus' },
  allowEcom: { name: 'Online Transactions', icon: 'Ecom' },
  allowPOS: { name: 'POS Transactions', icon: 'POS' },
  allowContactless: { name: 'Contactless Transactions', icon: 'Contactless' },
  allowATM: { name: 'ATM Transactions', icon: 'ATM' },
  allowBharatQR: { name: 'Merchant QR Transactions', icon: 'BharatQR' },
} as const;

interface LockedByParentModalProps {
  isVisible: boolean;
  onCloseModal: () => void;
  controlName: keyof typeof controls;
}

/** The first name of the family member whose account the card is on; empty while it isn't known. */
export const parentsFirstName = (): string => FAMILY_DATA.primaryCardholderName?.trim().split(' ')[0] ?? '';

/** Says who can unlock what the primary card holder has locked. */
export function LockedByParentModal({ isVisible, onCloseModal, controlName }: LockedByParentModalProps) {
  const { name, icon } = controls[controlName];
  // For 'quorvelStatus' nothing is inserted, as the whole card is meant. For 'allowEcom' the
  // sentence becomes "Ask your family member to unlock online transactions for your Quorvel."
  const what = controlName === 'quorvelStatus' ? '' : `${name.toLowerCase()} for `;
  // The fallback wording uses `||` because `parentsFirstName` gives an empty string, not null, for
  // a missing name.
  return (
    <Drawer isVisible={isVisible} closeModal={onCloseModal} label={name}>
      <View style={styles.content}>
        <DrawerMarker />
        <View style={styles.icon}>
          <ControlIcon id={icon} />
        </View>
        <VynText size="r" fontStyle="bold">
          {name}
        </VynText>
        <VynText>{`Ask ${parentsFirstName() || 'your family member'} to unlock ${what}your Quorvel.`}</VynText>
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text="Got it"
          width={VynButtonWidthSize.LARGE}
          onPress={onCloseModal}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingHorizontal: DIMENSIONS.SPACING.l },
  icon: { width: 100, alignItems: 'center' },
});
