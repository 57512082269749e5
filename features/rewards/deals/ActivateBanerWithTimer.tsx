/*
 * Shows a dark banner with the merchant's name and a countdown while a deal is active. The whole
 * banner can be pressed and opens "DealActivation". It holds no state: the parent supplies the
 * time, and `onTimerEnd` goes straight to the timer.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { DealCapsuleTimer } from '../../../shared/rewards/deals/DealCapsuleTimer';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ActivateBanerWithTimerProps {
  /**
   * May be missing. The line for the name is then empty, and the rest of the banner stays as it
   * is.
   */
  merchantName?: string;
  /**
   * Given in seconds, although the timer displays hours, minutes and seconds.
   */
  totalTimeInSeconds: number;
  navigation: Pick<AppNavigator, 'navigate'>;
  onTimerEnd: () => void;
}

/** The deal is on, and time runs; leads to how it is used. */
export const ActivateBanerWithTimer = ({
  merchantName,
  totalTimeInSeconds,
  navigation,
  onTimerEnd,
}: ActivateBanerWithTimerProps) => (
  <Touchable onPress={() => navigation.navigate('DealActivation')} style={styles.banner}>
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
    <DealCapsuleTimer
      totalTimeInSeconds={totalTimeInSeconds}
      format="HMS"
      runOnBackground
      onTimerEnd={onTimerEnd}
    />
  </Touchable>
);

/** The theme's green is too dark for this ground. */
const GREEN = '#5FD3A0';
/**
 * The height is 9% of the screen but at least 64: a screen of 800 gives 72, and one of 600 would
 * give 54 and so gets 64. The component above can use these constants, because it reads them when
 * it renders, after the module has been evaluated.
 */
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
