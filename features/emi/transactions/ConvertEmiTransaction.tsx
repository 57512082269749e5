/*
 * Renders a tile for one eligible purchase, with its merchant, date and amount, and a button that
 * logs the press and opens the conversion page.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { EligibleTransaction } from '../../../shared/emi/eligibleTransactions';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { cutName } from '../cutName';
import { logConvertPress } from './logConvertPress';

interface ConvertEmiTransactionProps {
  transaction: EligibleTransaction;
  /**
   * Narrowed to the one method used here, so a caller can pass any object that has `navigate`.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * `memo` skips rendering while both props keep their identity. A parent that builds a new
 * transaction or navigation object on each render loses that benefit.
 */
export const ConvertEmiTransaction = memo(function ConvertEmiTransaction({
  transaction,
  navigation,
}: ConvertEmiTransactionProps) {
  const { merchantName, category, merchantLogo, date, amount } = transaction;
  const convert = () => {
    logConvertPress(transaction);
    // Passes on the whole transaction, not just its ID, so the conversion page receives the same
    // data that the tile shows.
    navigation.navigate('ConvertToEmi', { preConversionData: transaction });
  };
  // The visible name is shortened, but the button's label contains the full one, so that a screen
  // reader can tell the "Convert" buttons of several tiles apart. Without a date, the text stays
  // empty instead of formatting a missing value.
  return (
    <View style={styles.tile}>
      <View style={styles.head}>
        <CategoryIcon category={category} merchantLogo={merchantLogo} />
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1}>
            {cutName(merchantName)}
          </VynText>
          <VynText size="xxs" color={THEME.text_gray} textAlign="left">
            {date ? getFormattedDate({ date, format: 'DD MMM' }) : ''}
          </VynText>
        </View>
      </View>
      <MoneyComp amount={amount} size="r" />
      <VynButton
        text="Convert"
        accessibilityLabel={`Convert your purchase at ${merchantName} to EMI`}
        type={VynButtonTypes.ACTIVE}
        color={THEME.bg_light_blue}
        textColor={THEME.waitlist_blue}
        width="100%"
        height={44}
        onPress={convert}
      />
    </View>
  );
});

/**
 * On a screen 400 wide, a tile is 228 wide. `PANEL_STYLE` is spread last, so its values win if it
 * sets the same properties.
 */
const styles = StyleSheet.create({
  tile: {
    width: SCREEN_WIDTH * 0.57,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
