/*
 * Tells the applicant what the chosen deposit means for the metal card, as one of three views: a
 * congratulation with confetti, a hint with the required deposit, or an empty spacer. The caller
 * decides through the props which view appears. The component itself reads only the required
 * amount, from `FdDetailsState`, to name it in the hint.
 */
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { useObserved } from '../../core/records/observable';
import { FdDetailsState } from '../../shared/fd/FdDetailsState';
import { MetalCard } from '../../ui/branding/MetalCard';
import { Confetti } from '../../ui/Confetti';
import { Icon } from '../../ui/icons/Icon';
import { getMoney } from '../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

/**
 * Both flags default to false, so without props the component shows the empty space.
 */
interface MetalUnlockedProps {
  isMetalUnlocked?: boolean;
  /**
   * Only used if the deposit is too low for the metal card. True shows the required deposit, false shows an empty
   * space.
   */
  isDrawer?: boolean;
}

/** Shows whether the applicant gets the metal card for the chosen deposit. */
export function MetalUnlocked({ isMetalUnlocked = false, isDrawer = false }: MetalUnlockedProps) {
  // The hook stands before the early returns, because React needs the same hooks in the same order
  // on every render. So the amount is observed even in the views that don't show it.
  const required = useObserved(() => FdDetailsState.config.metalStatus.amountRequiredToUnlock);
  if (isMetalUnlocked)
    return (
      <View style={[styles.note, styles.unlocked]}>
        <Confetti height={HEIGHT} style={styles.confetti} />
        <Svg width={52} height={33} viewBox="0 0 244 154" fill="none">
          <MetalCard />
        </Svg>
        <View style={styles.texts}>
          <VynText size="xxs" color="white" textAlign="left" numberOfLines={1}>
            Congrats! You just unlocked
          </VynText>
          <VynText fontStyle="bold" color="white" textAlign="left" numberOfLines={1} adjustsFontSizeToFit>
            Lifetime Free Metal Card.
          </VynText>
        </View>
      </View>
    );
  // The spacer's height is a percentage, so it depends on the parent having a definite height.
  if (!isDrawer) return <View style={styles.spacer} />;
  return (
    <View style={styles.note}>
      <Icon name="info" size={20} color={THEME.waitlist_blue} />
      <VynText size="xs" color={THEME.text_body_main} style={styles.hint}>
        {`Make an FD for ${getMoney(required, true)} or more \n& get a `}
        <VynText size="xs" fontStyle="bold">
          Metal Card Lifetime free!
        </VynText>
      </VynText>
    </View>
  );
}

/**
 * Shared by the confetti and the black box, so that the confetti covers the full height of the
 * box. The component may use it above its declaration, because it renders only after the module
 * has been evaluated.
 */
const HEIGHT = 70;
const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  unlocked: {
    width: '100%',
    height: HEIGHT,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_black,
    overflow: 'hidden',
  },
  confetti: { left: 0, width: '100%' },
  // Keeps the text in front of the falling confetti.
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs, zIndex: 1 },
  hint: { flexShrink: 1, lineHeight: 20 },
  spacer: { height: '10%' },
});
