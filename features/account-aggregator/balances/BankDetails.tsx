/*
 * Draws the collapsing header of the account page. Every animated style is derived from the single
 * value `scrollOffsetY`, which the page's list updates, so the header needs no state of its own.
 * Over the first 163 points of scrolling the panel and card shrink, the full details fade out and
 * the logo gets smaller, while a compact line with bank name and account number fades in. The page
 * also uses the exported heights to place its list and to decide whether the header may shrink.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BankPicture } from '../banks/BankPicture';
import type { TrackedAccount } from './trackedAccounts';

/**
 * Diameter of the round logo frame. It equals the smallest header height, so the frame still fits
 * when the header has shrunk. The picture inside takes 60 % of it, which is 42.
 */
const BANK_LOGO_SIZE = 70;
/**
 * Must equal the card's top margin plus its height at rest, 35 + 198 = 233. The panel clips its
 * content, so a smaller value would cut off the card.
 */
export const HEADER_MAX_HEIGHT = 233;
/**
 * Also the final card height, when the card's top margin has reached 0.
 */
export const HEADER_MIN_HEIGHT = 70;
/**
 * Scroll distance over which the header shrinks, 233 - 70 = 163. Because it is the difference of
 * the two heights, the header loses exactly one point of height per point scrolled.
 */
const WAY = HEADER_MAX_HEIGHT - HEADER_MIN_HEIGHT;

interface BankDetailsProps {
  /**
   * The balance may be absent, in which case a dash is shown instead of an amount.
   */
  bankDetails: TrackedAccount;
  /** Scroll position of the transaction list, which is below this header. */
  scrollOffsetY: Animated.Value;
  /**
   * Called when "Refresh" is pressed. The caller handles loading and errors, as nothing here waits
   * for a result.
   */
  onRefresh: () => void;
}

/**
 * Shows the bank account above its transactions. The header shrinks while the list scrolls. Only the "Refresh" button
 * reacts to touches, so that customers can also scroll the list by swiping over the header.
 */
export function BankDetails({ bankDetails, scrollOffsetY, onRefresh }: BankDetailsProps) {
  const { bankName, maskedAccNumber, balance, lastUpdatedAt, logo } = bankDetails;
  // Maps the scroll position to a style value. For example, at 81.5 the panel is halfway between
  // 233 and 70, so 151.5 high. Clamping keeps it at 70 for positions beyond 163 and at 233 when
  // the list is pulled below its start, where the position is negative.
  const along = (inputRange: number[], outputRange: number[]) =>
    scrollOffsetY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // `box-none` on the containers lets touches pass through to the list but keeps their children
  // touchable, and `none` excludes texts and logo entirely. An ancestor of the button with `none`
  // would disable the button. The two sets of texts overlap briefly: the large one is invisible
  // from about 109 points, while the compact one starts to appear at about 93 and is half visible
  // when the header reaches its smallest height.
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.panel, { height: along([0, WAY], [HEADER_MAX_HEIGHT, HEADER_MIN_HEIGHT]) }]}
    >
      <Animated.View
        pointerEvents="box-none"
        style={[styles.card, { height: along([0, WAY], [198, 70]), marginTop: along([0, WAY], [35, 0]) }]}
      >
        <Animated.View
          pointerEvents="box-none"
          style={{
            opacity: along([0, (WAY * 2) / 3], [1, 0]),
            transform: [{ translateY: along([0, HEADER_MAX_HEIGHT], [0, -198]) }],
          }}
        >
          <View pointerEvents="none" style={styles.names}>
            <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={1} style={styles.bankName}>
              {bankName}
            </VynText>
            <VynText size="s" fontStyle="bold" textAlign="right" numberOfLines={1} style={styles.fill}>
              {maskedAccNumber}
            </VynText>
          </View>
          <View pointerEvents="box-none" style={styles.balance}>
            <View pointerEvents="none">
              <VynText size="xxs" color="inactive">
                Current Balance
              </VynText>
            </View>
            <View pointerEvents="box-none" style={styles.amount}>
              <View pointerEvents="none">
                <MoneyComp amount={balance ?? '₹ –'} size="l" textColor={THEME.waitlist_blue} />
              </View>
              <Touchable label="Refresh" hitSlop={hitSlopFor(20)} onPress={onRefresh}>
                <Icon name="refresh" size={18} color={THEME.waitlist_blue} />
              </Touchable>
            </View>
            {lastUpdatedAt !== '' && (
              <View pointerEvents="none" style={styles.updated}>
                <VynText size="xxs" color="inactive">
                  Last updated on
                </VynText>
                <VynText fontStyle="semiBold">{lastUpdatedAt}</VynText>
              </View>
            )}
          </View>
        </Animated.View>
      </Animated.View>
      {/* Hides the small header from screen readers, because the large header has the same text. */}
      <Animated.View
        aria-hidden
        pointerEvents="none"
        style={[
          styles.compact,
          { opacity: along([0, HEADER_MAX_HEIGHT * 0.4, HEADER_MAX_HEIGHT], [0, 0, 1]) },
        ]}
      >
        <VynText size="s" fontStyle="bold" textAlign="right" numberOfLines={1}>
          {bankName}
        </VynText>
        <VynText fontStyle="bold" textAlign="right">
          {maskedAccNumber}
        </VynText>
      </Animated.View>
      <Animated.View
        pointerEvents="none"
        style={[
          styles.logo,
          {
            transform: [
              { translateX: along([0, WAY], [BANK_LOGO_SIZE / 1.5, BANK_LOGO_SIZE / 1.65]) },
              { scale: along([0, WAY], [1, 0.8]) },
            ],
          },
        ]}
      >
        <BankPicture logo={logo} size={BANK_LOGO_SIZE * 0.6} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The panel is positioned absolutely so that it lies over the list and its changing height doesn't
 * move the rows. The white background covers rows that scroll beneath it.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    width: SCREEN_WIDTH,
    overflow: 'hidden',
    backgroundColor: THEME.bg_white,
  },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
  },
  names: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 40,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  bankName: { width: '47%' },
  fill: { flex: 1 },
  balance: { height: 118, alignItems: 'center', justifyContent: 'center', gap: 2 },
  updated: { gap: 2 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  compact: {
    position: 'absolute',
    top: 0,
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: HEADER_MIN_HEIGHT,
    alignSelf: 'center',
    alignItems: 'flex-end',
    justifyContent: 'center',
    // This padding leaves space for the logo.
    paddingLeft: HEADER_MIN_HEIGHT,
    paddingRight: DIMENSIONS.SPACING.r,
  },
  logo: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: BANK_LOGO_SIZE,
    height: BANK_LOGO_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: BANK_LOGO_SIZE / 2,
    backgroundColor: THEME.bg_white,
  },
});
