/*
 * Shows a store icon next to two lines of fixed text, and calls `pressAction` without details of a
 * store when pressed. Neither `data` nor `index` is read, so each card in a list looks the same.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from '../CardProps';

/** Card for a nearby store. No page uses this card yet, because it always shows the same sample store. */
export const BrandCardContainer = ({ pressAction }: CardProps<unknown>) => (
  <Touchable onPress={pressAction} style={styles.card}>
    <View style={styles.logo}>
      <Icon name="store" color={THEME.text_blue} />
    </View>
    <View style={styles.texts}>
      <VynText fontStyle="semiBold" textAlign="left">
        Reliance Digital
      </VynText>
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
        800 m - Nearest
      </VynText>
    </View>
  </Touchable>
);

/**
 * No width is set, so the card takes its width from its content or its container, unlike cards
 * that use a share of the screen width. The icon is centred in a box of 50 by 50.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  logo: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: THEME.bg_blue_tint,
  },
  texts: { gap: DIMENSIONS.SPACING.xxs },
});
