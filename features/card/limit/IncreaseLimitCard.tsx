/*
 * Draws the offer as a card: the new limit on a coloured gradient and, if the current limit is
 * known, a footer with that limit and the change in percent. The direction of the change decides
 * the wording, the colours and the arrow. The card only displays what it's given; loading and
 * accepting the offer happen elsewhere.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { changeInPercent, isLowerLimit } from '../../../shared/card/limit/limitOffer';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { useCountUp } from '../../../ui/money/useCountUp';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { LimitPicture } from './LimitPicture';

interface IncreaseLimitCardProps {
  /** Null if the current limit is unknown. */
  currentLimit: number | null;
  newLimit: number;
  expiry?: string;
}

/**
 * The page renders again for things such as a ticked checkbox. The props are plain numbers and
 * strings, so `memo` can compare them by value and skip the card if none has changed.
 */
export const IncreaseLimitCard = memo(function IncreaseLimitCard({
  currentLimit,
  newLimit,
}: IncreaseLimitCardProps) {
  // Chooses both the title and the text, so the two can't contradict each other.
  const isLower = isLowerLimit(newLimit, currentLimit);
  // The footer has two conditions. A current limit of null hides it completely, while 0 still
  // shows the amount but no chip, since a change from 0 has no percentage.
  return (
    <View style={styles.card}>
      <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.offer}>
        <View style={styles.picture}>
          <LimitPicture />
        </View>
        <VynText size="l" fontStyle="bold" color="white" textAlign="left" style={styles.title}>
          {isLower ? 'Your credit limit may be reduced' : 'It’s time for an upgrade!'}
        </VynText>
        <VynText color={THEME.text_white} textAlign="left" style={styles.text}>
          {isLower
            ? 'The bank wants to lower your credit limit.'
            : 'Being a valued Quorvel user, we are offering you a higher credit limit at no extra cost.'}
        </VynText>
        <View style={styles.amount}>
          <VynText size="xl" fontStyle="bold" color="white">
            ₹
          </VynText>
          <MoneyComp
            amount={newLimit}
            size="t36"
            textColor={THEME.text_white}
            hideCurrencySymbol
            hideSuperScript
            adjustsFontSizeToFit
            numberOfLines={1}
          />
        </View>
      </LinearGradient>
      {currentLimit !== null && (
        <View style={styles.footer}>
          <View>
            <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
              {'Current Credit Limit '}
            </VynText>
            <MoneyComp amount={currentLimit} size="m" hideSuperScript />
          </View>
          {currentLimit > 0 && <ChangeChip currentLimit={currentLimit} newLimit={newLimit} />}
        </View>
      )}
    </View>
  );
});

/**
 * Created once, so the gradient gets the same array on each render. `as const` keeps the type a
 * tuple of exactly two colours instead of an array of any length.
 */
const gradient = [palette.blue, palette.deepBlue] as const;

/**
 * Small label with the change in percent and an arrow. Render it only for a current limit above 0,
 * because `changeInPercent` returns null for 0 and the chip would then show 0%.
 */
function ChangeChip({ currentLimit, newLimit }: { currentLimit: number; newLimit: number }) {
  // Calculated once when the chip mounts and kept after that, so later changes to the props don't
  // alter the percentage or restart the animation with a new target.
  const [percent] = useState(() => changeInPercent(currentLimit, newLimit) ?? 0);
  // `Math.trunc` cuts towards zero, so 33.3 becomes 33 and 25.5 becomes 25, and a rise is never
  // overstated. The animated number is only for the eye: the accessibility label uses the final
  // value, so a screen reader gets "33% more" and not a number in between.
  const shown = useCountUp(Math.trunc(percent), 1, 'easeOut');
  // Uses the uncut percentage, so a drop of 0.4 percent is still amber although the number shown
  // is cut to 0.
  const colour = percent < 0 ? palette.amber : palette.green;
  return (
    <View
      accessible
      accessibilityLabel={`${Math.trunc(percent)}% ${percent < 0 ? 'less' : 'more'}`}
      style={[styles.chip, { backgroundColor: percent < 0 ? palette.amberTint : palette.greenTint }]}
    >
      <VynText fontStyle="bold" color={colour}>{`${shown}%`}</VynText>
      <Icon name={percent < 0 ? 'arrow-downward' : 'arrow-upward'} size={16} color={colour} />
    </View>
  );
}

/**
 * `picture` is positioned absolutely and takes up no room in the layout. The title's width of 62%
 * keeps its text clear of the picture on the right, and `overflow` clips the content of `offer` to
 * its rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_2,
  },
  offer: { padding: DIMENSIONS.SPACING.m, borderRadius: DIMENSIONS.BORDER_RADIUS_3, overflow: 'hidden' },
  picture: { position: 'absolute', top: DIMENSIONS.SPACING.r, right: DIMENSIONS.SPACING.r },
  title: { width: '62%', minHeight: 76, lineHeight: 28 },
  text: { marginTop: DIMENSIONS.SPACING.sm, lineHeight: 21, opacity: 0.9 },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    marginTop: DIMENSIONS.SPACING.r,
  },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: DIMENSIONS.SPACING.r,
    paddingHorizontal: DIMENSIONS.SPACING.m,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingVertical: 6,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
});
