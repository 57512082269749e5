import { StyleSheet, View } from 'react-native';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { ControlQuestion } from '../ControlQuestion';
import type { SwitchState } from '../swipeSwitch';
import { type Control, confirmationOf } from './confirmationOf';

interface ModalContentProps {
  current: Control;
  network?: CardNetwork;
  status: boolean;
  swipeToPayStatus?: SwitchState | null;
  /** Despite its name, 0 or undefined means domestic use and 1 means international use. */
  isDomestic?: number;
  /** True if the icon shows the control as switched on. */
  isHighlighted: boolean;
  showModalLoader: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/**
 * Asks the customer to confirm that they want to change a card control, turn Swipe to Pay on or off, or lock or unlock
 * the card. Shows a spinner while the change is being sent.
 */
export function ModalContent({
  current,
  network,
  status,
  swipeToPayStatus,
  isDomestic = 0,
  isHighlighted,
  showModalLoader,
  onCancel,
  onConfirm,
}: ModalContentProps) {
  if (showModalLoader)
    return (
      <View style={styles.loading}>
        <LoaderAnimation height={88} width={88} />
      </View>
    );

  const change = { current, network, status, swipeToPayStatus, isDomestic: isDomestic === 0 };
  const { icon, header, subheader, button, isTemporary } = confirmationOf(change);
  return (
    <ControlQuestion
      icon={icon}
      isOn={isHighlighted}
      title={header}
      text={subheader}
      onCancel={onCancel}
      confirm={button}
      onConfirm={onConfirm}
    >
      <VynText size="xxs" color={THEME.text_gray}>
        {isTemporary ? 'This is temporary. You can reactivate it later.\n' : ' '}
      </VynText>
    </ControlQuestion>
  );
}

const styles = StyleSheet.create({ loading: { minHeight: 220, justifyContent: 'center' } });
