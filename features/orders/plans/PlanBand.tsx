/*
 * Draws the coloured band with the picture, tag, name and description of a plan, both in the list
 * and at the top of the details page. The state of the order gives a tone, which colours the tag
 * and also selects the gradient, so the two match.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { Order } from '../../../shared/orders/Order';
import { orderStates, stateByTag } from '../../../shared/orders/orderStates';
import { Tag } from '../../../ui/Tag';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { getFacilitiesDescription, grounds } from './planLooks';

/** Header of a home-service plan in the list, with the plan's name and status. */
export function PlanBand({ order }: { order: Order }) {
  // `grounds` is read by tone without a fallback, so a new tone needs an entry there too.
  const { tag, tone } = orderStates[stateByTag(order)];
  // The gradient runs from the top left corner to the bottom right one. The limits of two and
  // three lines keep a long name or description from stretching the band.
  return (
    <LinearGradient colors={grounds[tone]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.band}>
      <View style={styles.icon}>
        <VynStoreImage uri={order.itemIconUrl} containerStyle={styles.picture} />
      </View>
      <View style={styles.texts}>
        {tag && <Tag text={tag} tone={tone} />}
        <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={2}>
          {order.itemName ?? 'Home-service plan'}
        </VynText>
        <VynText size="xxs" textAlign="left" numberOfLines={3} color={THEME.text_body_main}>
          {getFacilitiesDescription(order)}
        </VynText>
      </View>
    </LinearGradient>
  );
}

/**
 * The picture of 44 in the box of 72 leaves 14 on each side, including the border. `flex: 1` gives
 * the texts the remaining width, so they wrap instead of running past the edge.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  icon: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderColor: THEME.borderColor,
    backgroundColor: THEME.bg_white,
  },
  picture: { width: 44, height: 44 },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
