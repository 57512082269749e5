import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlIcon } from '../../../ui/icons/ControlIcon';
import { ControlIconSvg } from '../../../ui/icons/ControlIconSvg';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ToggleControlBarProps {
  header: string;
  icon?: ReactNode;
  /** Text or component below the header. */
  centerComp?: ReactNode;
  /** Component at the end of the row, such as a switch. The name `leftComp` is misleading. */
  leftComp?: ReactNode;
}

/** Row for a card control or a limit: its name, its current value and an element to change it, such as a switch. */
export const ToggleControlBar = ({ header, icon, centerComp, leftComp }: ToggleControlBarProps) => (
  <View style={styles.row}>
    {icon && <View style={styles.icon}>{icon}</View>}
    <View style={styles.texts}>
      <VynText fontStyle="semiBold" textAlign="left">
        {header}
      </VynText>
      {typeof centerComp === 'string' ? (
        <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.text}>
          {centerComp}
        </VynText>
      ) : (
        centerComp
      )}
    </View>
    {leftComp}
  </View>
);

/** Icon of a row. `id` is the name of an icon in `ControlIconSvg`. */
export const ControlBarIcon = ({ id }: { id: string }) => (
  <View style={styles.circle}>
    <ControlIconSvg id={id} color={THEME.waitlist_blue} size={20} />
  </View>
);

interface ControlStateIconProps {
  id: string;
  isOn: boolean;
  isLocked?: boolean;
}

export const ControlStateIcon = ({ id, isOn, isLocked }: ControlStateIconProps) => (
  <View style={styles.state}>
    <ControlIcon id={id} controlState={isOn} showOverLay={isLocked} />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  // `ControlIcon` fills 60 % of this width, so it is as wide as `circle`.
  state: { width: 66, alignItems: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 76,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  icon: { width: 40, alignItems: 'center' },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
  text: { lineHeight: 17 },
});
