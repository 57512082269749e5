/*
 * Renders one store as a card of fixed height, with its texts, offer badges, share and like
 * buttons and, if the store has an offer expiry, a bar of the remaining time. The texts come from
 * the parsed `Shop`, while the badges and the details page get the raw `record`. Liking goes
 * through `useShopLike`, and the parent is told only after a successful toggle. When the bar's
 * countdown ends, `endActiveOffer` updates the shared list of activated stores; the card itself
 * keeps no offer state.
 */
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { TimedProgressBar } from '../../../ui/TimedProgressBar';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { useCountdown } from '../../../ui/useCountdown';
import { VynText } from '../../../ui/VynText';
import { getExpiryTime } from '../../rewards/deals/dealTimes';
import { shareShop } from '../../sharing/shareShop';
import { endActiveOffer } from '../activeOffer';
import type { Shop } from '../Shop';
import { StoreLogo } from '../StoreLogo';
import { useShopLike } from '../useShopLike';
import { logStorePress } from './logStoreEvent';
import { offerBadges } from './offerBadges';

interface StoreCardProps {
  data: Shop;
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Called when the backend has saved that the customer likes the store, or doesn't like it any more. */
  onLikeChange?: () => void;
}

/** Height of the card. Lists use this height to calculate row positions. */
export const STORE_CARD_HEIGHT = 156;

/**
 * `memo` skips rendering while all props are the same references, so a list benefits only if it
 * passes an unchanged `data` object and a stable `onLikeChange`.
 */
export const StoreCard = memo(function StoreCard({ data, navigation, onLikeChange }: StoreCardProps) {
  const { isLiked, toggle } = useShopLike(data);
  // Yields at most five badges: exclusive offer, gift card, two static logos and a count. A store
  // with five static offers shows two logos and "+3", because 5 - 2 = 3.
  const badges = offerBadges(data.record);
  // Used for the visible text and the button labels. `share` passes on the original
  // `merchantName`, which may be undefined.
  const name = data.merchantName ?? 'Store';
  const share = () => {
    logStorePress('StoreCard', 'ShareClick');
    shareShop(data.merchantName);
  };
  const like = async () => {
    logStorePress('StoreCard', 'LikePress', { storeId: data.storeUuid });
    // Waits for the toggle's result, so a parent that reloads its list in `onLikeChange` doesn't
    // do so before the change has gone through.
    if (await toggle()) onLikeChange?.();
  };
  // The buttons and the time bar are siblings of the large touch area, not children, so pressing a
  // button doesn't also open the details page. An expiry that is missing, 0 or empty shows no bar.
  return (
    <View style={styles.card}>
      <Touchable
        onPress={() => navigation.navigate('EmiStoreDetails', { storeData: data.record })}
        style={styles.open}
      >
        <View style={styles.row}>
          <StoreLogo url={data.merchantLogoUrl} categoryCode={data.categoryCode} size={44} />
          <View style={styles.texts}>
            <VynText fontStyle="semiBold" textAlign="left" numberOfLines={2}>
              {name}
            </VynText>
            <VynText size="xxs" color="inactive" textAlign="left" numberOfLines={1}>
              {[data.distance, data.address].filter(Boolean).join(' · ')}
            </VynText>
          </View>
        </View>
        <View style={styles.badges}>
          {badges.showExclusive && (
            <Badge isMarked>
              <Picture url={badges.exclusiveLogo} icon="redeem" />
            </Badge>
          )}
          {badges.showGiftCard && (
            <Badge>
              <Icon name="credit-card" size={18} color={THEME.text_blue} />
            </Badge>
          )}
          {badges.staticLogos.map((url, index) => (
            <Badge key={`${index} ${url}`}>
              <Picture url={url} icon="store" />
            </Badge>
          ))}
          {badges.extraStatic > 0 && (
            <Badge>
              <VynText size="xxxs" fontStyle="bold">
                +{badges.extraStatic}
              </VynText>
            </Badge>
          )}
        </View>
      </Touchable>
      <View style={styles.buttons}>
        <Touchable label={`Share ${name}`} onPress={share} style={styles.button}>
          <Icon name="share" size={18} color={THEME.text_blue} />
        </Touchable>
        <Touchable
          label={`Like ${name}`}
          role="switch"
          state={{ checked: isLiked }}
          onPress={like}
          style={styles.button}
        >
          <Icon
            name="favorite"
            size={18}
            color={isLiked ? THEME.bg_brick_red : THEME.text_blue}
            fill={isLiked ? THEME.bg_brick_red : 'none'}
          />
        </Touchable>
      </View>
      {data.exclusiveOfferExpiry ? <RunningTime expiry={data.exclusiveOfferExpiry} /> : null}
    </View>
  );
});

/** Shows the remaining time of the active exclusive offer as a progress bar. */
function RunningTime({ expiry }: { expiry: string | number }) {
  // Read once, on mount, and then kept as the full length of the bar. If 10 minutes are left on
  // mount, the bar starts full, and 4 minutes later it shows 6 of 10. Recalculating it on each
  // render would shrink the total along with the remaining time, and the bar would stay full.
  const [total] = useState(() => getExpiryTime(expiry));
  // Stays 0 until `onLayout` reports the real width, because the bar needs a number and the card's
  // width depends on the screen.
  const [width, setWidth] = useState(0);
  const { left } = useCountdown(total, { onEnd: endActiveOffer });
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.time}>
      <TimedProgressBar
        totalDuration={total}
        remainingDuration={left}
        barColor={THEME.state_success}
        width={width}
        height={4}
      />
    </View>
  );
}

const Badge = ({ isMarked = false, children }: { isMarked?: boolean; children: ReactNode }) => (
  <View style={[styles.badge, isMarked && styles.marked]}>{children}</View>
);

/**
 * `StoreLogo` is used only when there is a URL, so its own category fallback never applies here;
 * each badge chooses its own `icon` instead.
 */
const Picture = ({ url, icon }: { url?: string; icon: IconName }) =>
  url ? <StoreLogo url={url} size={24} /> : <Icon name={icon} size={18} color={THEME.text_blue} />;

/**
 * Also determines the free space beside the texts: two buttons side by side take 2 * 36 = 72, so
 * another button would need a larger factor in `row`.
 */
const BUTTON = 36;
/**
 * The card cuts off whatever exceeds its fixed height, so larger contents need a larger
 * `STORE_CARD_HEIGHT`, which also moves the rows of the lists.
 */
const styles = StyleSheet.create({
  card: { width: '100%', height: STORE_CARD_HEIGHT, overflow: 'hidden', ...PANEL_STYLE },
  open: { flex: 1, gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 60,
    // Keeps the text away from the buttons in the corner.
    paddingRight: 2 * BUTTON - DIMENSIONS.SPACING.s,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  badges: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: THEME.bg_primary_background,
  },
  marked: { borderWidth: 2, borderColor: THEME.around_you_green_border },
  buttons: {
    position: 'absolute',
    top: DIMENSIONS.SPACING.s,
    right: DIMENSIONS.SPACING.s,
    flexDirection: 'row',
  },
  button: { width: BUTTON, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  time: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
