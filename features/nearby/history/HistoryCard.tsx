/*
 * Draws one activated offer as a card whose label, colors and time depend on the state of the
 * offer. The state picks a look from `states`, and the look names the field of `times` to show. An
 * entry with an unlisted state still gets a card with its store and amounts, but without a label
 * or a time.
 */
import { StyleSheet, View } from 'react-native';
import { StoreLogo } from '../../../shared/nearby/StoreLogo';
import { Coin } from '../../../ui/money/Coin';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { HistoryEntry } from './activityHistory';

interface StateLook {
  text: string;
  /**
   * Colors the label and also the border, except that an expired card has a light grey border.
   */
  color: string;
  /** Name of the field in `times` that the row shows, such as "expiryTime". `prefix` is the text before this time. */
  time: string;
  /**
   * Ends with a space, because the time follows directly in the same line of text.
   */
  prefix: string;
}

/**
 * The keys are the state strings of the response. Each `time` must be listed in `timeFields` in
 * `activityHistory`, because other fields aren't copied to `times` and the row with the time would
 * be missing.
 */
const states: Readonly<Record<string, StateLook>> = {
  ACTIVE: { text: 'Active', color: THEME.state_success, time: 'expiryTime', prefix: 'Expiring at ' },
  PENDING: { text: 'Pending', color: THEME.state_failed, time: 'assignedTime', prefix: 'Assigned at ' },
  CREDIT: { text: 'Credited', color: THEME.waitlist_blue, time: 'creditTime', prefix: 'Credited at ' },
  REVERSED: { text: 'Reversed', color: THEME.state_failed, time: 'reversedTime', prefix: 'Reversed at ' },
  EXPIRED: { text: 'Expired', color: THEME.text_gray, time: 'expiryTime', prefix: 'Expired at ' },
};

export function HistoryCard({ entry }: { entry: HistoryEntry }) {
  const { storeName, merchantLogoUrl, categoryCode, transactionAmount, rewardValue, times } = entry;
  // The state comes from the response, so it can be empty or unknown. The check for an own
  // property prevents a name that objects inherit, such as "constructor", from being taken for a
  // look.
  const look = Object.hasOwn(states, entry.state) ? states[entry.state] : undefined;
  // For CREDIT, this reads `times.creditTime`. The result is undefined if there is no look or the
  // response lacks the field. A time therefore implies a look, which is why `look.prefix` needs no
  // check below.
  const time = look && times[look.time];
  // The amounts use a ternary instead of `&&`, because `&&` would return an amount of 0 itself,
  // and React Native can't render a number outside a text element.
  return (
    <View style={[styles.card, { borderColor: entry.state === 'EXPIRED' ? THEME.light_grey : look?.color }]}>
      <View style={styles.row}>
        <StoreLogo url={merchantLogoUrl} categoryCode={categoryCode} size={60} />
        <VynText fontStyle="semiBold" textAlign="left" numberOfLines={3} style={styles.name}>
          {storeName}
        </VynText>
        <View style={styles.figures}>
          {look && (
            <VynText size="xxs" fontStyle="semiBold" color={look.color}>
              {look.text}
            </VynText>
          )}
          {transactionAmount ? <MoneyComp amount={transactionAmount} size="xs" /> : null}
          {rewardValue ? (
            <View style={styles.reward}>
              <Coin size={16} />
              <MoneyComp amount={rewardValue} size="xxs" hideCurrencySymbol hideSuperScript />
            </View>
          ) : null}
        </View>
      </View>
      {time && (
        <VynText size="xxxs" textAlign="right">
          <VynText size="xxxs" fontStyle="semiBold">
            {look.prefix}
          </VynText>
          {time}
        </VynText>
      )}
    </View>
  );
}

/**
 * The border follows `PANEL_STYLE`, so that it wins over any border in the shared style.
 */
const styles = StyleSheet.create({
  card: {
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  // If the store's name is too long, the amounts wrap below the name.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: DIMENSIONS.SPACING.sm,
  },
  name: { flex: 1, minWidth: 130 },
  figures: { alignItems: 'flex-end', gap: DIMENSIONS.SPACING.xxs },
  reward: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
