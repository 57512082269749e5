/*
 * Draws one row of the points history as a card: a logo or icon, up to two lines of text, and the
 * points with an optional status badge. The row arrives ready to show, so this component only
 * chooses colours, sign and layout. Each history list renders its items with it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '../../../core/helpers/money';
import {
  returnBackgroundColor,
  returnText,
  returnTextColor,
} from '../../../shared/rewards/exclusives/rewardBadge';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { HistoryRow } from './HistoryRow';

/**
 * Rounds to at most two decimals before the commas are added: 12.346 → 1234.6 → 1235 → 12.35. A
 * whole number stays whole.
 */
const shown = (points: number) => numberWithCommas(Math.round(points * 100) / 100);

interface HistoryEntryProps {
  row: HistoryRow;
  /**
   * Used only if the row has no merchant logo.
   */
  icon: IconName;
}

/**
 * `memo` compares the props by identity. Loading an older month keeps the row objects of the
 * earlier months, so their cards aren't rendered again. A row must therefore be replaced, not
 * changed in place, or the card keeps its old content.
 */
export const HistoryEntry = memo(function HistoryEntry({ row, icon }: HistoryEntryProps) {
  const { title, firstline, secondline, points, negative, isUncredited, status, name, merchantLogoUrl } = row;
  // Applies only to credited points. `isUncredited` takes precedence over `negative`: the points
  // then turn grey and lose their sign. For example, 50 points are shown as "+ 50" by default, as
  // "− 50" if negative and as "50" if uncredited.
  const color = negative ? THEME.state_failed : THEME.state_success;
  // `accessible` joins the card into one element for screen readers. The name is added only to an
  // existing first line, as in "Groceries · Asha"; without a first line it isn't shown.
  return (
    <View style={styles.card} accessible>
      <View style={styles.mark}>
        {merchantLogoUrl ? (
          <VynStoreImage uri={merchantLogoUrl} containerStyle={styles.logo} />
        ) : (
          <Icon name={icon} size={20} color={THEME.bg_button} />
        )}
      </View>
      <View style={styles.texts}>
        <VynText size="xs" fontStyle="semiBold" textAlign="left" numberOfLines={1}>
          {title}
        </VynText>
        {firstline && (
          <VynText size="xxs" textAlign="left" color={THEME.text_body_main} numberOfLines={2}>
            {name ? `${firstline} · ${name}` : firstline}
          </VynText>
        )}
        {secondline ? (
          <VynText size="xxxs" textAlign="left" color={THEME.text_gray}>
            {secondline}
          </VynText>
        ) : null}
      </View>
      <View style={styles.end}>
        <View style={styles.points}>
          <VynText fontStyle="bold" color={isUncredited ? THEME.text_gray : color}>
            {isUncredited ? shown(points) : `${negative ? '−' : '+'} ${shown(points)}`}
          </VynText>
          <Coin />
        </View>
        {status && (
          <View style={[styles.badge, { backgroundColor: returnBackgroundColor(status) }]}>
            <VynText size="smallest" fontStyle="bold" color={returnTextColor(status)} numberOfLines={2}>
              {returnText(status)}
            </VynText>
          </View>
        )}
      </View>
    </View>
  );
});

/**
 * In `mark`, the radius is half of the 40-point side, which makes a circle, and `overflow` clips
 * the square logo to it.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: 16,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  mark: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: THEME.bg_blue_tint,
  },
  logo: { width: 40, height: 40 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  end: { alignItems: 'flex-end', gap: DIMENSIONS.SPACING.xs },
  points: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  badge: { maxWidth: 96, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 6 },
});
