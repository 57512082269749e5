import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import { InfoBadge } from '../icons/InfoBadge';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';

interface InfoContainerProps {
  children: ReactNode;
  mainStyle?: StyleProp<ViewStyle>;
  /** Size and colour of a plain info icon. Without this prop, the icon is white on a blue badge. */
  iconStyles?: { size?: number; color?: string };
}

/** Shows a short explanation in a light-blue box with an info icon. */
export function InfoContainer({ children, mainStyle, iconStyles }: InfoContainerProps) {
  return (
    <View style={[styles.box, mainStyle]}>
      <View style={styles.mark}>
        {iconStyles ? (
          <Icon name="info" size={iconStyles.size ?? 12} color={iconStyles.color ?? THEME.waitlist_blue} />
        ) : (
          <InfoBadge />
        )}
      </View>
      <View style={styles.text}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: SCREEN_WIDTH * 0.8,
    paddingVertical: '3%',
    paddingRight: '2%',
    borderRadius: 6,
    backgroundColor: THEME.bg_blue_emi,
  },
  mark: { width: '15%', alignItems: 'center', justifyContent: 'center' },
  text: { width: '85%', alignItems: 'flex-start', justifyContent: 'flex-start' },
});
