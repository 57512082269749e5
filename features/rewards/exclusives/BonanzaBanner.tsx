import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { analytics } from '../../../platform/analytics';
import { Touchable } from '../../../ui/buttons/Touchable';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface BonanzaBannerProps {
  /** A line above the title. */
  intro?: string;
  title: string;
  text?: string;
  /** "View Details" leads there. */
  onViewDetails?: () => void;
  children?: ReactNode;
}

/** The frame of the festival's banners. */
export function BonanzaBanner({ intro, title, text, onViewDetails, children }: BonanzaBannerProps) {
  const press = () => {
    analytics.event('X_Mas_Banner_click_RewardsHomePage');
    onViewDetails?.();
  };
  return (
    <Touchable onPress={press} style={styles.banner}>
      <View style={styles.texts}>
        {intro && <Line>{intro}</Line>}
        <VynText size="m" fontStyle="bold" textAlign="left" color="white">
          {title}
        </VynText>
        {text && <Line>{text}</Line>}
        {children}
        {onViewDetails && (
          <VynText fontStyle="semiBold" textAlign="left" color="white" underline>
            View Details
          </VynText>
        )}
      </View>
      <Tree />
    </Touchable>
  );
}

const Line = ({ children }: { children: string }) => (
  <VynText size="xxs" textAlign="left" color="white">
    {children}
  </VynText>
);

const Tree = () => (
  <Svg width={72} height={84} viewBox="0 0 72 84" fill="none">
    <Path d="M36 6L54 32H46L60 54H50L66 74H6L22 54H12L26 32H18Z" fill={palette.green} />
    <Path d="M30 74H42V84H30Z" fill={palette.amber} />
    <Path d="M26 32L46 42M20 54L52 64" stroke={palette.gold} strokeWidth={3} strokeLinecap="round" />
    <Circle cx={36} cy={6} r={5} fill={palette.gold} />
    <Circle cx={32} cy={50} r={4} fill={palette.white} />
    <Circle cx={24} cy={68} r={4} fill={palette.white} />
  </Svg>
);

const styles = StyleSheet.create({
  banner: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 120,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_black,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
