import { StyleSheet, View } from 'react-native';
import { settings } from '../../../core/settings';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { Button } from '../../../ui/buttons/Button';
import { Touchable } from '../../../ui/buttons/Touchable';
import { tinted } from '../../../ui/buttons/VynButton';
import { writeToSupport } from '../../../ui/errorPages/supportMail';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AddressModalProps {
  /**
   * "final": asks the applicant to confirm the complete address. "notFound": the bank can't find the address. Null
   * hides the dialog.
   */
  type: 'final' | 'notFound' | null;
  address: string;
  closeModal: () => void;
  onAddressConfirm: () => void;
  isProcessing: boolean;
}

export function AddressModal({ type, closeModal, ...final }: AddressModalProps) {
  const isNotFound = useLastNonNull(type) === 'notFound';
  return (
    <Drawer
      isVisible={type !== null}
      closeModal={closeModal}
      label={isNotFound ? 'Not found' : 'Final Address'}
    >
      <DrawerMarker />
      {isNotFound ? (
        <AddressNotFound
          retryHandler={closeModal}
          contactHandler={() => writeToSupport('Quorvel Address Help')}
        />
      ) : (
        <FinalAddress {...final} closeModal={closeModal} />
      )}
    </Drawer>
  );
}

const FinalAddress = ({
  address,
  closeModal,
  onAddressConfirm,
  isProcessing,
}: Omit<AddressModalProps, 'type'>) => (
  <View style={styles.column}>
    <View style={styles.card}>
      <View style={styles.head}>
        <VynText size="m" textAlign="left" accessibilityRole="header" style={styles.fill}>
          Final Address
        </VynText>
        <Touchable label="Edit address" onPress={closeModal} hitSlop={12}>
          <Icon name="edit" size={20} color={THEME.waitlist_blue} />
        </Touchable>
      </View>
      <VynText fontStyle="semiBold" textAlign="left" style={styles.address}>
        {address}
      </VynText>
    </View>
    <OnboardingButton
      text="Confirm Address"
      width={SCREEN_WIDTH * 0.7}
      loading={isProcessing}
      disabled={isProcessing}
      onPress={onAddressConfirm}
    />
  </View>
);

interface AddressNotFoundProps {
  retryHandler: () => void;
  contactHandler: () => void;
}

const AddressNotFound = ({ retryHandler, contactHandler }: AddressNotFoundProps) => (
  <View style={styles.column}>
    <RoundIcon name="location-on" size={60} />
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      Uh oh! We couldn’t fetch your details
    </VynText>
    <VynText color={THEME.text_body_main} style={styles.contact}>
      {'Mail us at '}
      <VynText color="primary">{settings.supportEmail}</VynText>
      {' for further details'}
    </VynText>
    <View style={styles.buttons}>
      <Button text="Retry" width={140} {...tinted} onPress={retryHandler} />
      <Button text="Email Us" width={140} onPress={contactHandler} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.l },
  card: { ...PANEL_STYLE, alignSelf: 'stretch', gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  head: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  address: { fontSize: 18, lineHeight: 26 },
  contact: { lineHeight: 21 },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
