/*
 * Walks the customer through a fixed list of text pages, one at a time. `step` picks the list from
 * `pages`, `place` is the position in it, and the button moves on until the last page, where it
 * calls `onEnd`. In `NewRewards`, `onEnd` is `goOn` of `useIntroduction`, which saves that the
 * part was seen and sets the next step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRepeated } from '../../../ui/buttons/taps';
import { VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Coin } from '../../../ui/money/Coin';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * `as const` keeps the exact shape of each page, so `'button' in page` can tell pages with their
 * own button text from those that fall back to "Next".
 */
const pages = {
  start: [
    {
      title: 'You earn points on every purchase',
      text: 'Use 10 points to pay ₹1 of the card bill.',
      button: 'Get Started',
    },
  ],
  howItWorks: [
    { title: 'Spend', text: 'Pay with your card. You’ll get your points after the merchant gets the money.' },
    { title: 'Watch', text: 'See where you earn the most points each month.' },
    {
      title: 'Use',
      text: 'Use your points to pay for a purchase or a part of the card bill.',
      button: 'Got It',
    },
  ],
} as const;

interface IntroductionProps {
  step: keyof typeof pages;
  onEnd: () => void;
}

/** Explains reward points to customers who open the rewards tab for the first time. */
export function Introduction({ step, onEnd }: IntroductionProps) {
  // `NewRewards` renders this component with `key={step}`, so a change of step creates a new
  // instance that starts at 0 again.
  const [place, setPlace] = useState(0);
  const all = pages[step];
  const page = all[place];
  const goOn = () => {
    // Ignores the second tap of a double tap, because it would skip a page.
    if (isRepeated()) return;
    // With the three pages of "howItWorks", places 0 and 1 move on and place 2 ends. "start" has
    // one page, so its first tap ends it.
    if (place < all.length - 1) setPlace(place + 1);
    else onEnd();
  };
  return (
    <View style={styles.page}>
      <Coin size={120} />
      <VynText size="xl" fontStyle="bold" accessibilityRole="header">
        {page.title}
      </VynText>
      <VynText size="s" color={THEME.text_body_main}>
        {page.text}
      </VynText>
      {all.length > 1 && (
        <View style={styles.dots}>
          {all.map(({ title }, each) => (
            <View key={title} style={[styles.dot, each === place && styles.current]} />
          ))}
        </View>
      )}
      <VynButton
        text={'button' in page ? page.button : 'Next'}
        width={VynButtonWidthSize.LARGE}
        isHarmless
        onPress={goOn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
  dots: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: THEME.light_grey },
  current: { backgroundColor: THEME.bg_button },
});
