/*
 * Lays out a strip with a dashed line above one row: the logo, a column of texts, and the badge of
 * an activated offer. It keeps no state, so what appears depends on the props alone. A missing
 * logo, distance or address takes up no room, and the column of texts grows to fill the space that
 * the logo and badge leave.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface HeaderBottomDividerDealsProps {
  /**
   * Rendered as it is, so the caller decides its size.
   */
  logo?: ReactNode;
  /**
   * Cut off after three lines.
   */
  merchantName?: string;
  /** Distance between the customer and the store, as text: "350 m". */
  distance?: string;
  /**
   * Cut off after two lines, so a long address can't stretch the strip.
   */
  address?: string;
  /**
   * Undefined counts as false: no badge.
   */
  isOfferActivated?: boolean;
}

/** Shows the merchant of a deal below the page header. */
export const HeaderBottomDividerDeals = ({
  logo,
  merchantName,
  distance,
  address,
  isOfferActivated,
}: HeaderBottomDividerDealsProps) => (
  <View style={styles.strip}>
    <DashedLine style={styles.line} />
    <View style={styles.row}>
      {logo}
      <View style={styles.texts}>
        <VynText fontStyle="semiBold" color="white" textAlign="left" numberOfLines={3}>
          {merchantName}
        </VynText>
        {distance && (
          <VynText size="xxs" color="#FFFFFFCC" textAlign="left">
            {distance}
          </VynText>
        )}
        {address && (
          <VynText size="xxxs" color="white" textAlign="left" numberOfLines={2}>
            {address}
          </VynText>
        )}
      </View>
      {isOfferActivated && (
        <View style={styles.badge}>
          <VynText size="xs" color={THEME.around_you_green_border}>
            <VynText size="xs" fontStyle="bold" color={THEME.around_you_green_border}>
              Offer
            </VynText>
            {' Activated'}
          </VynText>
        </View>
      )}
    </View>
  </View>
);

/**
 * In a strip 360 wide, the row gets 85%, which is 306. `minWidth` reserves 150 of that for the
 * texts, so the badge wraps once the logo, badge and gaps need more than 156.
 */
const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: THEME.tabs_top_primary,
    ...SHADOW.level_2,
  },
  line: { width: '85%', borderColor: '#FFFFFF40' },
  row: {
    width: '85%',
    minHeight: 52,
    flexDirection: 'row',
    // Moves the "activated" badge to the next line if the merchant's name and address need the whole width.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  texts: { flex: 1, minWidth: 150, gap: DIMENSIONS.SPACING.xxs },
  badge: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.around_you_dark_green_bg,
  },
});
