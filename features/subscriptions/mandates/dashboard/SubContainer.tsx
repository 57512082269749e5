/*
 * Draws one mandate as a pressable card with merchant, nickname, category and amount, and opens
 * its details on a press. It works purely from the item it is given, and memo skips the drawing
 * while that object stays the same. An update therefore has to replace the item, because a change
 * made inside the same object would not be shown.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import type { CardMandate } from '../../../../shared/subscriptions/mandates/CardMandate';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { CategoryIcon } from '../../../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { Category } from '../Category';

/** Shows a mandate as a row of the subscription list. */
export const SubContainer = memo(function SubContainer({ item }: { item: CardMandate }) {
  // The whole item is sent as a route parameter, so the details page receives the mandate as it
  // was when the card was pressed.
  const navigation = useNavigation();
  const { merchant, merchantLogo, category, custNickName, amount, mandateRenewal } = item;
  // Optional fields are handled differently. A missing renewal text removes the ribbon, and a
  // missing merchant becomes "Merchant". An amount is left out only if it is undefined, so 0 is
  // still shown. The nickname "Gym" appears as "#Gym" in blue, and without one the card shows the
  // invitation "#AddNickname" in the inactive colour.
  return (
    <Touchable
      onPress={() => navigation.navigate('SubscriptionDetails', { item, transition: 'slideBottom' })}
      style={styles.card}
    >
      {mandateRenewal && (
        <View style={styles.ribbon}>
          <VynText size="smallest" fontStyle="semiBold" color="white" numberOfLines={1}>
            {mandateRenewal}
          </VynText>
        </View>
      )}
      <CategoryIcon category={category} merchantLogo={merchantLogo} isSquare />
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left" numberOfLines={1}>
          {merchant ?? 'Merchant'}
        </VynText>
        <View style={styles.line}>
          <View style={styles.texts}>
            <VynText
              size="xxs"
              textAlign="left"
              numberOfLines={1}
              color={custNickName ? THEME.waitlist_blue : THEME.text_inactive}
            >
              {custNickName ? `#${custNickName}` : '#AddNickname'}
            </VynText>
            <Category name={category} size="small" />
          </View>
          {amount !== undefined && <MoneyComp amount={amount} size="m" />}
        </View>
      </View>
    </Touchable>
  );
});

/**
 * The ribbon lies over the top edge of the card and takes no space in the row, so the card has its
 * own paddingTop. Its width is limited to 60% and its text to one line, so a long renewal text is
 * cut off.
 */
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: DIMENSIONS.SPACING.sm,
    marginBottom: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.m,
  },
  ribbon: {
    position: 'absolute',
    top: 0,
    right: DIMENSIONS.SPACING.r,
    maxWidth: '60%',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: THEME.sub_renewal,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: DIMENSIONS.SPACING.s },
});
