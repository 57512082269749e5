/*
 * Shows the credit limit that the chosen top-up would give, with the present limit below it for
 * comparison. The component loads nothing itself: the parent passes the result in `newLimit` and
 * repeats the calculation when `onRetry` is called.
 */
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { TopUpMoneyComp } from './TopUpMoneyComp';

interface NewLimitProps {
  /** Credit limit after the FD top-up. Undefined while it is loading, "unread" if it couldn't be loaded. */
  newLimit: number | 'unread' | undefined;
  /**
   * Null hides the line with the present limit. A limit of 0 is still shown, because the check is
   * for null only.
   */
  presentLimit: number | null;
  onRetry: () => void;
}

/**
 * Exactly one of the three conditions on `newLimit` holds at a time. The `typeof` check also lets
 * a limit of 0 through, which a plain `newLimit &&` would not show as an amount.
 */
export const NewLimit = ({ newLimit, presentLimit, onRetry }: NewLimitProps) => (
  <View style={styles.card}>
    <VynText color={THEME.text_body_main}>Your new credit limit</VynText>
    <View style={styles.limit}>
      {newLimit === undefined && <Spinner color={THEME.waitlist_blue} />}
      {newLimit === 'unread' && (
        <UnderlineButton text="We couldn’t calculate your new limit. Try again" onPress={onRetry} />
      )}
      {typeof newLimit === 'number' && <TopUpMoneyComp amount={newLimit} size="big" animated />}
    </View>
    {presentLimit !== null && (
      <VynText size="xs" color={THEME.text_gray}>
        {`Your credit limit now: ${getMoney(presentLimit, true)}`}
      </VynText>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.l,
  },
  // This minimum height prevents the page from jumping when the limit has loaded.
  limit: { minHeight: 44, justifyContent: 'center' },
});
