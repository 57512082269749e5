import { StyleSheet, View } from 'react-native';
import type { Channel } from '../../../shared/controls/channels';
import { type ControlState, getTextProps, isOutOfReach } from '../../../shared/controls/controlState';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ControlIcon } from '../../../ui/icons/ControlIcon';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export const boxWidth = (DIMENSIONS.CONTAINER_WIDTH - 2 * DIMENSIONS.SPACING.sm) / 3;

interface ControlBoxProps {
  channel: Channel;
  state: ControlState;
  /** True if the customer has switched the payment channel on, even if the channel is blocked for another reason. */
  isAllowed: boolean;
  onPress: () => void;
}

/**
 * Shows a payment channel of a card. A press asks the customer to switch the channel on or off, or explains why they
 * can't.
 */
export function ControlBox({ channel, state, isAllowed, onPress }: ControlBoxProps) {
  const { text, color } = getTextProps(state);
  return (
    <Touchable
      role="switch"
      label={`${channel.title}, ${text.replace('\n', ' ')}`}
      state={{ checked: state === 'ACTIVE' }}
      onPress={onPress}
      style={styles.box}
    >
      <View style={styles.icon}>
        <ControlIcon id={channel.id} controlState={isAllowed} showOverLay={isOutOfReach(state)} />
      </View>
      <VynText size="xxs" fontStyle="semiBold" numberOfLines={1}>
        {channel.title}
      </VynText>
      <VynText size="xxxs" fontStyle="semiBold" color={color} numberOfLines={3}>
        {text}
      </VynText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: boxWidth,
    minHeight: 132,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingVertical: DIMENSIONS.SPACING.r,
    paddingHorizontal: DIMENSIONS.SPACING.xs,
    ...PANEL_STYLE,
  },
  icon: { width: 80, alignItems: 'center', marginBottom: DIMENSIONS.SPACING.xs },
});
