/*
 * Draws a gift card as a wide tile: a logo box with an optional tag, and beside it the name, the
 * starting price and an optional tag line. While the tile is mounted, `keepTicketView` holds a
 * reference to its view under the item number, where `ticketViewOf` finds it for a screenshot. The
 * tile doesn't navigate itself: a press hands the whole item to the `onPress` of the list.
 */
import { memo, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { StoreItem } from '../products/StoreItem';
import { tagColours } from './tagColours';
import { keepTicketView } from './ticketViews';

interface VoucherTicketProps {
  item: StoreItem;
  onPress: (item: StoreItem) => void;
}

/**
 * Width divided by height. On a screen that is 400 wide, the tile is 340 wide and therefore 170
 * high.
 */
export const aspectRatio = 2;

/** Gift card in a list. Pressing the gift card opens its product page. */
export const VoucherTicket = memo(function VoucherTicket({ item, onPress }: VoucherTicketProps) {
  const { itemNo, name, tag, tagLine, minPrice, iconUrl } = item;
  const view = useRef<View>(null);
  // Passes on the function that `keepTicketView` returns, so React removes the view on unmount or
  // when `itemNo` changes. If two lists show the same gift card, the later one replaces the
  // earlier one, whose removal then leaves the newer view registered.
  useEffect(() => keepTicketView(itemNo, view), [itemNo]);
  const colours = tagColours(tag);
  // Compares with undefined, so that a price of 0 still gets formatted. Without a price, the block
  // "Starting from" is left out.
  const price = minPrice === undefined ? undefined : getMoney(minPrice, true);

  // `collapsable={false}` keeps the outer view in the native hierarchy. Android could otherwise
  // flatten it, and `view` would have nothing to capture. The shadow belongs to this outer view,
  // because the tile inside clips its content with `overflow: 'hidden'`.
  return (
    <View style={styles.row}>
      <View ref={view} collapsable={false} style={styles.shadow}>
        <Touchable onPress={() => onPress(item)} style={styles.tile}>
          <View style={[styles.logo, { borderColor: colours.background }]}>
            {tag && (
              <View style={[styles.pill, { backgroundColor: colours.background }]}>
                <VynText size="xxxs" fontStyle="bold" color={colours.text} numberOfLines={1}>
                  {tag}
                </VynText>
              </View>
            )}
            <VynStoreImage uri={iconUrl} containerStyle={styles.picture} />
          </View>
          <View style={styles.texts}>
            <VynText size="s" fontStyle="semiBold" textAlign="left" numberOfLines={2}>
              {name || 'Gift card'}
            </VynText>
            {price && (
              <View>
                <VynText size="xxs" fontStyle="medium" textAlign="left" color={THEME.text_body_main}>
                  Starting from
                </VynText>
                <VynText size="l" fontStyle="bold" textAlign="left">
                  {price}
                </VynText>
              </View>
            )}
            {tagLine && (
              <View style={[styles.pill, styles.tagLine]}>
                <VynText size="xxxs" fontStyle="semiBold" numberOfLines={1}>
                  {tagLine}
                </VynText>
              </View>
            )}
          </View>
        </Touchable>
      </View>
    </View>
  );
});

const WIDTH = SCREEN_WIDTH * 0.85;
/**
 * A third of the tile: about 113 on a screen that is 400 wide, which makes the picture about 79
 * wide.
 */
const LOGO = WIDTH / 3;
const CORNER = DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_4;

const styles = StyleSheet.create({
  row: { width: SCREEN_WIDTH, alignItems: 'center' },
  shadow: { borderRadius: CORNER, backgroundColor: THEME.bg_white, ...SHADOW.level_1 },
  tile: {
    width: WIDTH,
    aspectRatio,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: CORNER,
    overflow: 'hidden',
  },
  logo: {
    width: LOGO,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderWidth: 1.8,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  picture: { width: LOGO * 0.7, height: LOGO * 0.7, borderRadius: DIMENSIONS.SPACING.s },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.s },
  pill: { maxWidth: '92%', paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10 },
  tagLine: { backgroundColor: THEME.vynStoreTagLine },
});
