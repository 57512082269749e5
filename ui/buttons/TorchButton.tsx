/*
 * Shows a round switch for the torch. It keeps no state: the parent passes `isOn` and must update
 * it after `onChange`, otherwise the switch looks unchanged.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../icons/Icon';
import { THEME } from '../theme/THEME';
import { Touchable } from './Touchable';

interface TorchButtonProps {
  isOn: boolean;
  /**
   * Receives the wanted state, so a press while `isOn` is true passes false.
   */
  onChange: (isOn: boolean) => void;
}

export const TorchButton = ({ isOn, onChange }: TorchButtonProps) => (
  <Touchable
    label="Torch"
    role="switch"
    state={{ checked: isOn }}
    onPress={() => onChange(!isOn)}
    style={[styles.button, isOn && styles.on]}
  >
    <Icon name="flash-on" />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.featured_card_bg,
  },
  on: { backgroundColor: THEME.rewards_yellow },
});
