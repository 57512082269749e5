/*
 * Shows one card type as a radio button and plays a short "pop" of the picture when it is pressed.
 * The parent owns the selection: the component reports a press through `onChoose` and draws
 * whatever `isChosen` says, so the border changes only after the parent renders again.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { FamilyCardType } from '../FamilyInviteState';
import { type CardFees, feeText } from './cardFees';
import { FamilyCardPicture } from './FamilyCardPicture';

/**
 * Scale of the picture when idle. The animation must end on this value too, or the picture would
 * keep a different size after the first press.
 */
const REST = 0.95;
const names = { FP: 'Plastic', FM: 'Metal' };

interface CardTypeChoiceProps {
  type: FamilyCardType;
  /**
   * Without a fee the button is disabled, so a type can't be chosen before its fee is known.
   */
  fee: CardFees[FamilyCardType];
  isChosen: boolean;
  onChoose: () => void;
}

/** Radio button for a plastic or a metal card, with the card's fee. */
export function CardTypeChoice({ type, fee, isChosen, onChoose }: CardTypeChoiceProps) {
  // The initializer function creates the animated value once, so that later renders keep the
  // running animation.
  const [scale] = useState(() => new Animated.Value(REST));
  const startScaleAnimation = () => {
    onChoose();
    // The choice is reported above this check, so it also counts when motion is reduced.
    if (displayInfo.reducesMotion()) return;
    const to = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: 1200, useNativeDriver: displayInfo.nativeDriver });
    Animated.sequence([to(1.1), to(REST)]).start();
  };
  return (
    <Touchable
      role="radio"
      state={{ checked: isChosen }}
      disabled={!fee}
      onPress={startScaleAnimation}
      style={[styles.choice, isChosen && styles.chosen]}
    >
      <Animated.View style={[styles.card, { transform: [{ scale }] }]}>
        <FamilyCardPicture type={type} width={SCREEN_WIDTH * 0.3} />
      </Animated.View>
      <VynText fontStyle="bold">{names[type]}</VynText>
      <VynText size="xxs" color={THEME.text_body_main}>
        {feeText(fee)}
      </VynText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  choice: {
    width: '48%',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.r,
    borderWidth: 2,
    borderColor: THEME.bg_white,
    ...PANEL_STYLE,
  },
  chosen: { borderColor: THEME.waitlist_blue },
  card: { height: 120, justifyContent: 'center' },
});
