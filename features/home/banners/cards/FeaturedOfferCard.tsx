/*
 * Shows an offer's title, a box with its description and a picture, and a line about the terms
 * below. The info icon and the terms link both call the same pressAction and pass it the press
 * event, so the caller can't tell from the arguments which one was used. Without a pressAction
 * both presses do nothing.
 */
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from './CardProps';
import { PersonPicture } from './offerPictures';

/**
 * Both texts are optional; a missing one leaves its text element empty while the rest of the card
 * stays.
 */
export interface FeaturedOffer {
  title?: string;
  description?: string;
}

/** An offer with its terms, which both presses open. */
export const FeaturedOfferCard = ({
  data,
  pressAction,
}: CardProps<FeaturedOffer, [event: GestureResponderEvent]>) => (
  <View style={styles.card}>
    <VynText size="s" fontStyle="semiBold" textAlign="left">
      {data.title}
    </VynText>
    <View style={styles.box}>
      <Touchable
        label="About this offer"
        hitSlop={10}
        onPress={(event) => pressAction?.(event)}
        style={styles.info}
      >
        <Icon name="info" size={24} color={THEME.text_blue} />
      </Touchable>
      <VynText size="m" fontStyle="semiBold" textAlign="left" style={styles.description}>
        {data.description}
      </VynText>
      <View style={styles.person}>
        <PersonPicture size={90} />
      </View>
    </View>
    <View style={styles.terms}>
      <VynText size="xxs" color={THEME.text_body_main}>
        {'By clicking below, I agree '}
      </VynText>
      <Touchable role="link" hitSlop={14} onPress={(event) => pressAction?.(event)}>
        <VynText size="xxs" color="primary" underline>
          Terms & Conditions
        </VynText>
      </Touchable>
    </View>
  </View>
);

/**
 * The box has no bottom padding so that the person stands on its lower edge. The info icon is
 * positioned absolutely and takes no room in the layout, so the description stops at 80% of the
 * width to keep clear of it.
 */
const styles = StyleSheet.create({
  card: { width: SCREEN_WIDTH * 0.85, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
  box: {
    padding: DIMENSIONS.SPACING.r,
    paddingBottom: 0,
    borderRadius: 12,
    backgroundColor: THEME.bg_card_offer,
  },
  info: { position: 'absolute', top: DIMENSIONS.SPACING.sm, right: DIMENSIONS.SPACING.sm },
  description: { width: '80%' },
  person: { height: 90, alignItems: 'flex-end' },
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
