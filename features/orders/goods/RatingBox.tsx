/*
 * Asks for a star rating and, once it is submitted, replaces the question with a thank-you card.
 * Two local states drive this: the chosen number of stars and whether the rating was sent.
 * Submitting logs the first and sets the second, which nothing sets back while the component stays
 * mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { StoreCard } from '../../../shared/store/StoreCard';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Each number is the key, the spoken label and the rating of its star. They start at 1 because 0
 * stands for no choice. The label text "of 5 stars" doesn't follow the length of this list.
 */
const STARS = [1, 2, 3, 4, 5];

/**
 * Asks the customer to rate the delivery. The rating is only logged for analytics and not stored, so the next visit
 * asks again.
 */
export function RatingBox() {
  // At 0 no star is gold or checked, and the button has its inactive look. A tap on the third star
  // sets 3: stars 1 to 3 turn gold, but only the third is checked, as in a group of radio buttons.
  const [rating, setRating] = useState(0);
  const [isSubmitted, setIsSubmitted] = useState(false);
  const submit = () => {
    EventLogger.actionEvent({ action: 'ProductRated', pageName: 'PhysicalOrderDetails', rating });
    setIsSubmitted(true);
  };
  // This return must stay below the hooks, because React needs the same hooks in the same order on
  // each render.
  if (isSubmitted)
    return (
      <StoreCard>
        <View style={styles.thanks}>
          <Icon name="check-circle" color={THEME.state_success} />
          <VynText fontStyle="semiBold">Thanks for your feedback!</VynText>
        </View>
      </StoreCard>
    );
  return (
    <StoreCard>
      <VynText fontStyle="semiBold">Yay your order was delivered.</VynText>
      <VynText size="xxs" color={THEME.text_body_main}>
        Rate Your Experience
      </VynText>
      <View style={styles.stars}>
        {STARS.map((star) => (
          <Touchable
            key={star}
            role="radio"
            label={`${star} of 5 stars`}
            state={{ checked: star === rating }}
            onPress={() => setRating(star)}
            style={styles.star}
          >
            <Star isGold={star <= rating} />
          </Touchable>
        ))}
      </View>
      <VynButton
        text="Submit"
        width="100%"
        type={rating > 0 ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
        onPress={submit}
      />
    </StoreCard>
  );
}

/**
 * Sets both the outline and the fill to one colour, so that an unselected star is solid grey and
 * not hollow.
 */
function Star({ isGold }: { isGold: boolean }) {
  const colour = isGold ? '#FFD700' : '#CCCCCC';
  return <Icon name="star" size={30} color={colour} fill={colour} />;
}

/**
 * Each star has a touch area of 48 by 48 around an icon of 30, which leaves 9 on each side. Five
 * of them need a width of 240.
 */
const styles = StyleSheet.create({
  thanks: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  stars: { flexDirection: 'row', justifyContent: 'center' },
  star: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
