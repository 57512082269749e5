import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../core/logging/EventLogger';
import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { displayInfo } from '../../platform/displayInfo';
import { hitSlopFor, Touchable } from '../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { CardDetails } from '../card/details/CardDetails';
import { CardDetailsList } from '../card/details/CardDetailsList';
import type { LogoColorType } from '../card/details/cardEnums';
import { networkNames } from './questionTexts';
import { useCardControls } from './useCardControls';

const HEIGHT = 35;
const WIDTH = DIMENSIONS.CONTAINER_WIDTH * 0.6;

/** Animates a value to `toValue` with an ease-out curve. `duration` is in milliseconds. */
export function animateSlide(value: Animated.Value, toValue: number, duration = 500): void {
  Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.bezier(0.33, 1, 0.68, 1),
    useNativeDriver: displayInfo.nativeDriver,
  }).start();
}

interface CardsToggleProps {
  logoColorType?: LogoColorType;
  /** Network of the card that is selected when the page opens. The value comes from the route's parameters. */
  network?: string;
}

/**
 * Lets the customer choose one of their cards. The choice applies to all pages that show a single card. Renders nothing
 * if the customer has only one card.
 */
export const CardsToggle = memo(function CardsToggle({
  logoColorType = CardDetails.logoColorType.COLORED,
  network,
}: CardsToggleProps) {
  const [cards] = useState(() => new CardDetailsList().getAllCardsList());
  const selected = useCardControls((state) => state.cardControlsUiData.selectedNetwork);
  const setSelectedCardNetwork = useCardControls((state) => state.setSelectedCardNetwork);
  const cell = WIDTH / cards.length;
  const indexOf = (name?: string | null) =>
    Math.max(
      cards.findIndex((card) => card.network === name),
      0,
    );

  const standsAt = useRef(indexOf(network ?? selected));
  const offset = useRef(new Animated.Value(standsAt.current * cell)).current;
  const slideTo = (index: number) => {
    if (index === standsAt.current) return;
    standsAt.current = index;
    animateSlide(offset, index * cell);
  };
  // Moves the slider when the customer has chosen a card on another page.
  const followed = useRef(selected);
  useEffect(() => {
    if (followed.current === selected) return;
    followed.current = selected;
    slideTo(indexOf(selected));
  });

  if (cards.length < 2) return null;

  const choose = (chosen: CardNetwork, index: number) => {
    EventLogger.actionEvent({
      pageName: 'TransactionControls',
      action: 'toggleClick',
      selectedNetwork: chosen,
    });
    slideTo(index);
    // Updates the store after the animation has started, because this update may re-render much of the page.
    setTimeout(() => setSelectedCardNetwork(chosen));
  };

  return (
    <View accessibilityRole="radiogroup" style={styles.bar}>
      <Animated.View style={[styles.frame, { width: cell - 6, transform: [{ translateX: offset }] }]} />
      {cards.map((card, index) => (
        <Touchable
          key={card.network}
          role="radio"
          label={`${networkNames[card.network]} card`}
          state={{ checked: card.network === (selected ?? network ?? cards[0].network) }}
          hitSlop={{ top: hitSlopFor(HEIGHT), bottom: hitSlopFor(HEIGHT) }}
          onPress={() => choose(card.network, index)}
          style={styles.cell}
        >
          {card.getLogo({ sizeOfSvg: 15, type: logoColorType })}
        </Touchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    backgroundColor: '#FFFFFF1F',
  },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: {
    position: 'absolute',
    left: 3,
    top: 3,
    bottom: 3,
    borderRadius: HEIGHT / 2,
    borderWidth: 1,
    borderColor: THEME.bg_white,
    backgroundColor: '#FFFFFF33',
  },
});
