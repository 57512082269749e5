/*
 * Draws a deal in one of two states, chosen by `isActive`. An active deal gets a countdown to its
 * expiry, while any other deal, or no deal at all, gets a timer without a deadline and a button
 * for the activation. The card and that button share `open`, which passes the deal and its
 * position to the parent. When the countdown ends, the card asks the deal store to fetch again. It
 * keeps no state of its own and draws whatever `data` it gets next.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../../ui/buttons/Button';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { shortenText } from '../../../bills/shortenText';
import { DealCapsuleTimer } from '../../../rewards/deals/DealCapsuleTimer';
import { getExpiryTime } from '../../../rewards/deals/dealTimes';
import { LogoIcon } from '../../../rewards/deals/LogoIcon';
import type { TickingDeal } from '../../../rewards/deals/TickingDeal';
import { useTickingDealStore } from '../../../rewards/deals/useTickingDealStore';
import type { CardProps } from '../CardProps';

/**
 * Shows a merchant's offer that is only available for a short time. After the customer has activated the offer, the
 * card also shows a countdown.
 */
export function TickingDealCard({
  data,
  index,
  pressAction,
}: CardProps<TickingDeal | undefined, [deal: TickingDeal]>) {
  // A missing deal counts as not active. Because this check is a `const`, TypeScript knows that
  // `data` exists wherever `isActive` is true, so `data.expiry` below needs no `?.`.
  const isActive = data?.isActive === true;
  // Slots count from 1, so index 0 becomes slot 1. `slot` comes after the spread and thus replaces
  // a slot that the deal already has. Without a deal, the parent gets an object with only the
  // slot.
  const open = () => pressAction?.({ ...data, slot: index + 1 });
  // The card has the role of a button only while the deal is active, since otherwise it contains a
  // button of its own.
  return (
    <Touchable onPress={open} role={isActive ? 'button' : 'none'}>
      <LinearGradient
        colors={[THEME.bg_blue_tint, THEME.bg_card_yellow]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.card}
      >
        <View style={styles.time}>
          {isActive ? (
            <>
              <VynText size="xxs">Expiring in</VynText>
              <DealCapsuleTimer
                // The `key` prop restarts the countdown if this card now shows another deal.
                key={data.expiry}
                size="s"
                format="HMS"
                showDays
                // `false` isn't the default: it hides the timer if no time is left. Otherwise, `onTimerEnd` would
                // refetch an expired deal again and again.
                showOnlyText={false}
                totalTimeInSeconds={getExpiryTime(data.expiry)}
                onTimerEnd={() => useTickingDealStore.getState().fetchTickingDeal()}
              />
            </>
          ) : (
            <DealCapsuleTimer size="s" showOnlyText />
          )}
        </View>
        <View style={styles.offer}>
          <LogoIcon size={SCREEN_WIDTH * 0.25} url={data?.merchantLogoUrl} />
          <View style={styles.texts}>
            <VynText size="s" fontStyle="bold" textAlign="left">
              {shortenText(data?.merchantName, 18, 14)}
            </VynText>
            <VynText size="xxs" textAlign="left" style={styles.title}>
              {shortenText(data?.offerShortTitle, 95, 75)}
            </VynText>
            {!isActive && (
              <View>
                <Button
                  text="Activate Now"
                  onPress={open}
                  width="auto"
                  height={30}
                  fontSize={12}
                  shadow={false}
                />
              </View>
            )}
          </View>
        </View>
      </LinearGradient>
    </Touchable>
  );
}

/**
 * The padding of 7.5% on both sides leaves 85% of the screen for the content: 340 of 400, of which
 * the logo takes 100.
 */
const styles = StyleSheet.create({
  card: { width: SCREEN_WIDTH, height: 170, paddingHorizontal: SCREEN_WIDTH * 0.075, paddingVertical: 10 },
  time: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: DIMENSIONS.SPACING.s,
  },
  offer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
  title: { minWidth: '40%', maxWidth: '85%', marginBottom: 9 },
});
