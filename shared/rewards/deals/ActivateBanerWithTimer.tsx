import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DealCapsuleTimer, type DealCapsuleTimerProps } from './DealCapsuleTimer';

interface ActivateBanerWithTimerProps extends Pick<DealCapsuleTimerProps, 'format'> {
  logo?: ReactNode;
  merchantName?: string;
  totalTimeInSeconds: number;
  onPress: () => void;
  onTimerEnd: () => void;
}

/**
 * Banner for a deal that the customer has activated. It shows how much time is left to use the deal. A press opens the
 * instructions.
 */
export const ActivateBanerWithTimer = ({
  logo,
  merchantName,
  totalTimeInSeconds,
  format = 'HMS',
  onPress,
  onTimerEnd,
}: ActivateBanerWithTimerProps) => (
  <Touchable onPress={onPress} style={styles.banner}>
    {logo}
    <View style={styles.texts}>
      <VynText size="xxs" color="white" textAlign="left" numberOfLines={1}>
        {merchantName}
      </VynText>
      <VynText size="s" fontStyle="medium" textAlign="left" color={GREEN}>
        {'Activated '}
        <VynText size="s" fontStyle="bold" color={GREEN}>
          Offer
        </VynText>
      </VynText>
    </View>
    <DealCapsuleTimer totalTimeInSeconds={totalTimeInSeconds} format={format} onTimerEnd={onTimerEnd} />
  </Touchable>
);

/** Lighter than the theme's green, because the theme's green is hard to read on this dark background. */
const GREEN = '#5FD3A0';
const styles = StyleSheet.create({
  banner: {
    minHeight: Math.max(SCREEN_HEIGHT * 0.09, 64),
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: '7.5%',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: THEME.bg_black,
  },
  texts: { flex: 1 },
});
