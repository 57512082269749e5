/*
 * Draws a pill-shaped button that floats over its parent, centred horizontally, and keeps no
 * state: the parent chooses the label, the icon and the action.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ViewButtonProps {
  icon: IconName;
  text: 'Map' | 'List';
  /**
   * Merged after `styles.button`, whose absolute position makes this the distance from the
   * parent's bottom edge.
   */
  bottom: number;
  pressAction: () => void;
}

export const ViewButton = ({ icon, text, bottom, pressAction }: ViewButtonProps) => (
  <Touchable onPress={pressAction} style={[styles.button, { bottom }]}>
    <Icon name={icon} size={18} color={THEME.text_white} />
    <VynText fontStyle="semiBold" color="white">
      {text}
    </VynText>
  </Touchable>
);

/**
 * The radius of 22 is half the minimum height of 44, so the ends are fully round at that height.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    alignSelf: 'center',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: DIMENSIONS.SPACING.m,
    borderRadius: 22,
    backgroundColor: THEME.waitlist_blue,
    ...SHADOW.level_3,
  },
});
