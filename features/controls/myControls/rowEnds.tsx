/*
 * Supplies the pieces that rows place at their right end. They hold no state: values, texts and
 * handlers come from the caller, and the two pressable icons share one touch target that differs
 * only in its glyph.
 */
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';

// Switches, icons and buttons for the right end of a control's row.

interface ToggleControlBarSwitchProps {
  /** Name of the control for screen readers. */
  label: string;
  text: string;
  /**
   * Passed in separately from `value`, so the caller has to keep the text, its colour and the
   * switch position consistent.
   */
  textColor: string;
  value: boolean;
  /**
   * Gets no new value. The caller has to work from the state it passed in `value`.
   */
  onToggle: () => void;
}

export const ToggleControlBarSwitch = ({
  label,
  text,
  textColor,
  value,
  onToggle,
}: ToggleControlBarSwitchProps) => (
  <View style={styles.switch}>
    <VynText size="xxs" fontStyle="semiBold" color={textColor}>
      {text}
    </VynText>
    <VynSwitch label={label} value={value} onToggle={onToggle} />
  </View>
);

interface RowIconProps {
  label: string;
  onPress: () => void;
}

/**
 * The glyph is 20 wide, but the pressable area around it is `MIN_TOUCH_SIZE` in both directions.
 */
const RowIcon = ({ name, label, onPress }: RowIconProps & { name: IconName }) => (
  <Touchable label={label} onPress={onPress} style={styles.icon}>
    <Icon name={name} size={20} color={THEME.waitlist_blue} />
  </Touchable>
);

export const EditIcon = (props: RowIconProps) => <RowIcon name="edit" {...props} />;
export const ArrowIcon = (props: RowIconProps) => <RowIcon name="chevron-right" {...props} />;
/**
 * Not pressable, unlike the icons above; it marks a setting that can't be changed.
 */
export const LockGlyph = () => <Icon name="lock" size={20} color={THEME.text_shadow_gray} />;

export const ToggleButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <VynButton type={VynButtonTypes.ACTIVE} text={text} width="auto" height={36} onPress={onPress} />
);

/**
 * The negative margin on `icon` shifts the large touch area towards the row's edge, so the small
 * glyph doesn't appear too far inside while the area keeps its size.
 */
const styles = StyleSheet.create({
  switch: { alignItems: 'flex-end', gap: DIMENSIONS.SPACING.s },
  icon: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    marginRight: -DIMENSIONS.SPACING.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
