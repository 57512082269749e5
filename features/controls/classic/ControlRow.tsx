import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlIcon } from '../../../ui/icons/ControlIcon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ControlRowProps {
  icon: string;
  isOn: boolean;
  isLocked?: boolean;
  title: string;
  text: string;
  /** The switch or button at the end. */
  children: ReactNode;
}

/** A control of the whole card: what it is, and the way to change it. */
export const ControlRow = ({ icon, isOn, isLocked, title, text, children }: ControlRowProps) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      <ControlIcon id={icon} controlState={isOn} showOverLay={isLocked} />
    </View>
    <View style={styles.texts}>
      <VynText fontStyle="semiBold" textAlign="left">
        {title}
      </VynText>
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
        {text}
      </VynText>
    </View>
    <View style={styles.end}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  // The icon fills 60 % of its place, from the left.
  icon: { width: 66, marginRight: -14 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  end: { alignItems: 'flex-end', gap: DIMENSIONS.SPACING.s, marginLeft: DIMENSIONS.SPACING.s },
});
