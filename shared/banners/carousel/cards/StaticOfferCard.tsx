/*
 * Draws one card of the carousel from a store's logo, the short title of its offer and an arrow. A
 * press hands the card's index to `pressAction`, not the offer itself. `memo` skips a render while
 * the props stay identical, so a parent that creates a new `pressAction` for each render loses
 * that benefit.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../../core/helpers/lookups';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { SCREEN_WIDTH, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from '../CardProps';

/**
 * The paths passed to `stringAt` repeat these names as strings, so a renamed field has to change
 * in both places.
 */
interface StaticOffer {
  metaData?: { data?: { logUrl?: string; offerShortTitle?: string } };
}

/** Shows a store's offer that is the same for all customers. */
export const StaticOfferCard = memo(function StaticOfferCard({
  data,
  index,
  pressAction,
}: CardProps<StaticOffer, [index: number]>) {
  return (
    <Touchable onPress={() => pressAction?.(index)} style={styles.card}>
      <View style={styles.side}>
        <VynStoreImage uri={stringAt('metaData.data.logUrl', data)} containerStyle={styles.logo} />
      </View>
      <VynText size="xxs" fontStyle="semiBold" textAlign="left" style={styles.title}>
        {stringAt('metaData.data.offerShortTitle', data)}
      </VynText>
      <Icon name="chevron-right" size={20} color={THEME.text_gray} />
    </Touchable>
  );
});

/**
 * On a screen 400 wide, the card is 340 wide. `side` takes 68 and `title` about 245, which leaves
 * about 27 for the arrow of 20.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.85,
    minHeight: 75,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: '10%',
    marginBottom: '5%',
    borderRadius: 16,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  side: { width: '20%', alignItems: 'center' },
  logo: { width: 48, height: 48, borderRadius: 24 },
  title: { width: '72%', paddingVertical: 8, paddingRight: 8 },
});
